import { Button, Text, View } from '@/components';
import { useMediaPicker } from '@/screens/media/useMediaPicker';
import { AvatarPicture } from '@/screens/profile/avatar/AvatarPicture';
import type { Photo } from './useSaveProfile';

interface Props {
  photo: Photo;
  onPick(photo: Photo): void;
  isPreparing: boolean;
  setIsPreparing(isPreparing: boolean): void;
}

export function ProfilePhoto({ photo, onPick, isPreparing, setIsPreparing }: Props) {
  const verb = photo.mediaUrl ? 'Edit' : 'Add';
  const { openPicker } = useMediaPicker();
  const pick = async () => {
    const onChosen = () => setIsPreparing(true);
    const [picked] = await openPicker({ multiple: false, mediaType: 'photo', onChosen });
    setIsPreparing(false);
    if (picked) onPick(picked);
  };
  return (
    <View.Column alignItems="center" marginVertical="medium">
      <AvatarPicture uri={photo.mediaUrl} size={90} />
      <Button.Unstyled
        eventID={`${verb.toLowerCase()}_avatar`}
        loading={isPreparing}
        disabled={isPreparing}
        onPress={pick}
      >
        <Text.CtaButton fontColor="$colors-interactionPrimary">{`${verb} Photo`}</Text.CtaButton>
      </Button.Unstyled>
    </View.Column>
  );
}
