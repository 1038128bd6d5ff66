import type { SharedValue } from 'react-native-reanimated';
import { Icon, type IconKey } from '@/components/icon';
import { ScaledStyleSheet, scaleParser } from '@/components/theme';
import { EventedTouchableOpacity } from '@/components/touchable';
import { View } from '@/components/view';
import { NAV_CONTENT_DIMENSION } from '../constants';
import { Fading } from './Fading';
import { getHeaderIconName } from './getHeaderItem';
import type { Fade } from './headerFade';

interface Props {
  icon: IconKey;
  y: SharedValue<number>;
  backdrop: Fade;
  solidIcon: Fade;
  onPress(): unknown;
}

/** White on a dark disc while a picture lies under the header, plain once the header is opaque. */
export function TwoLayerButton({ icon, y, backdrop, solidIcon, onPress }: Props) {
  const side = scaleParser(NAV_CONTENT_DIMENSION);
  return (
    <EventedTouchableOpacity
      onPress={onPress}
      accessibilityLabel={getHeaderIconName(icon)}
      style={{ width: side, height: side }}
    >
      <Fading y={y} opacity={backdrop} style={styles.layer}>
        <View.Column
          flex
          alignItems="center"
          justifyContent="center"
          backgroundColor="$colors-overlay"
          style={{ borderRadius: side / 2 }}
        >
          <Icon icon={icon} size="medium" tintColor="$colors-baseWhite" />
        </View.Column>
      </Fading>
      <Fading y={y} opacity={solidIcon} style={[styles.layer, styles.centered]}>
        <Icon icon={icon} size="medium" />
      </Fading>
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  centered: { alignItems: 'center', justifyContent: 'center' },
});
