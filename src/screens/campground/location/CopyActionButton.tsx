import { ActionButton, type IconKey } from '@/components';
import { useCopiedIndication } from '@/components/hooks/useCopiedIndication';

interface Props {
  textToCopy: string;
  icon: IconKey;
  label: string;
  eventID: string;
}

export function CopyActionButton({ textToCopy, icon, label, eventID }: Props) {
  const { copy, copied, copiedConfig } = useCopiedIndication();
  const look = copied ? copiedConfig : { icon, label };
  return <ActionButton id="copy" eventID={eventID} onPress={() => copy(textToCopy)} {...look} />;
}
