import { Button, Icon, ScaledStyleSheet, Text, useOfflineGuardedCallback, View } from '@/components';
import type { FooterOffer } from './getFooterOffer';

interface Props {
  offer: FooterOffer;
  /** The place is booked without waiting for its answer. */
  isInstant: boolean;
  loading: boolean;
  onPress(): unknown;
}

export function FooterButton({ offer, isInstant, loading, onPress }: Props) {
  const { text, isCounting, icon, eventID } = offer;
  const press = useOfflineGuardedCallback(() => onPress(), {
    audience: { offlineUser: true },
    showGenericOfflineNotice: true,
  });
  return (
    <Button.Primary eventID={eventID} loading={loading || isCounting} onPress={press} style={styles.button}>
      <View.Row alignItems="center" justifyContent="center" gap="base">
        {icon && <Icon icon={icon} size="medium" tintColor="$colors-baseWhite" />}
        <Text.CtaButton fontColor="$colors-baseWhite">{text}</Text.CtaButton>
        {isInstant && <Icon icon="instantBook" size="mediumSmall" tintColor="$colors-baseWhite" />}
      </View.Row>
    </Button.Primary>
  );
}

const styles = ScaledStyleSheet.create({ button: { minWidth: 150 } });
