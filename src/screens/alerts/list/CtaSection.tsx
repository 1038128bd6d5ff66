import { Button, Icon, ScaledStyleSheet, Text, View } from '@/components';
import { useCreateScan } from '../useCreateScan';
import { useOrvoScanAvailability } from '../useOrvoScanAvailability';

function NewAlert({ remaining }: { remaining?: string }) {
  const createScan = useCreateScan(true);
  return (
    <>
      <Button.Primary eventID="create_a_quarvel_alert_orvo" fullWidth onPress={() => createScan()}>
        <View.Row alignItems="center" gap="base">
          <Icon icon="plus" size="mediumSmall" tintColor="$colors-baseWhite" />
          <Text.CtaButton fontColor="$colors-baseWhite">Scan for Canceled Sites</Text.CtaButton>
        </View.Row>
      </Button.Primary>
      {remaining && (
        <Text.BodySmallSemiBold
          textAlign="center"
          fontColor="$colors-interactionPrimary"
          marginTop="mediumSmall"
        >
          {remaining}
        </Text.BodySmallSemiBold>
      )}
    </>
  );
}

/** How many alerts are left, and the way to a new one. */
export function CtaSection() {
  const { totalOrvoScans, remainingOrvoScans, usedOrvoScans, hasOrvoScansAvailable } =
    useOrvoScanAvailability();
  const isKnown = usedOrvoScans !== undefined;
  const canCreate = hasOrvoScansAvailable || !isKnown;
  return (
    <View.Column padding="medium" style={styles.box}>
      <Text.TitleSmall textAlign="left" fontColor="$colors-accentsTeal" marginBottom="base">
        {canCreate
          ? 'Get reservations at sold out campgrounds'
          : `All your ${totalOrvoScans} Orvo Quarvel Alerts are in use!`}
      </Text.TitleSmall>
      <Text.BodySmall marginBottom={canCreate ? 'medium' : 'none'}>
        {canCreate
          ? 'Create a new Quarvel Alert so we can scan sold-out campgrounds for you.'
          : 'To create a new Quarvel Alert, you will first need to Pause one of your active scans.'}
      </Text.BodySmall>
      {canCreate && (
        <NewAlert
          remaining={isKnown ? `${remainingOrvoScans} of ${totalOrvoScans} scans remaining` : undefined}
        />
      )}
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  box: {
    backgroundColor: '$colors-baseLightGrey',
    borderWidth: '@borderWidth',
    borderColor: '$colors-baseTint',
    borderRadius: '@borderRadiusMedium',
  },
});
