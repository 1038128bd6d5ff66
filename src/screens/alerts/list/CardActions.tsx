import { Button, Icon, type IconKey, Text, useOfflineGuardedCallback, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { AvailabilityScan } from '../quarvelAlertsSlice';
import { useOrvoScanAvailability } from '../useOrvoScanAvailability';
import { useToggleScanStatus } from '../useToggleScanStatus';
import type { WizardParams } from '../wizard/WizardParams';

interface BottomButtonProps {
  icon: IconKey;
  text: string;
  onPress(): void;
}

function BottomButton({ icon, text, onPress }: BottomButtonProps) {
  const press = useOfflineGuardedCallback(onPress, {
    showGenericOfflineNotice: true,
    audience: { offlineUser: true },
  });
  return (
    <Button.Unstyled eventID="press" onPress={() => press()}>
      <View.Row alignItems="center" gap="small">
        <Icon icon={icon} size="mediumSmall" tintColor="$colors-interactionPrimary" />
        <Text.CtaAction fontColor="$colors-interactionPrimary">{text}</Text.CtaAction>
      </View.Row>
    </Button.Unstyled>
  );
}

function ToggleActiveButton({ scan }: { scan: AvailabilityScan }) {
  const { toggleScanStatus } = useToggleScanStatus();
  const isActive = scan.attributes.active;
  return (
    <BottomButton
      icon={isActive ? 'pause' : 'resume'}
      text={isActive ? 'Pause' : 'Resume'}
      onPress={() => toggleScanStatus(scan)}
    />
  );
}

/** What can be done with an alert, by its status. */
export function CardActions({ scan }: { scan: AvailabilityScan }) {
  const navigation = useSafeNavigation();
  const { hasOrvoScansAvailable } = useOrvoScanAvailability();
  const { status } = scan.attributes;

  const openWizard = (params: WizardParams) =>
    navigation.navigate('CreateQuarvelAlert', {
      screen: 'QuarvelAlertsWizard',
      params: { stepIndex: 0, ...params },
    });
  const copy = () =>
    hasOrvoScansAvailable
      ? openWizard({ copyScanId: scan.id })
      : navigation.navigate('NoScansAvailable', { unavailableType: 'copy' });

  return (
    <View.Row justifyContent="space-between">
      {status !== 'expired' && <ToggleActiveButton scan={scan} />}
      {status === 'active' && (
        <BottomButton icon="edit" text="Edit" onPress={() => openWizard({ editScanId: scan.id })} />
      )}
      <BottomButton icon="copy" text="Copy" onPress={copy} />
    </View.Row>
  );
}
