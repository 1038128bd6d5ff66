import {
  Icon,
  Image,
  ScaledStyleSheet,
  scaleParser,
  standardsParser,
  Text,
  textScaleParser,
  useComponentDimensions,
  View,
} from '@/components';
import { pinIcons } from '../constants';
import { pinIcon } from '../helpers/pinIcon';
import { Dash } from './Dash';

interface Props {
  driveTimeString?: string | null;
  /** Shown on the pin, counted from 1. */
  index?: number;
  isDestination: boolean;
  isRoundTrip?: boolean | null;
  waypointType?: string | null;
}

/** The way from a stop to the next, beside the stop's row. */
export function WaypointListItemDashedComponent({
  driveTimeString,
  index,
  isDestination,
  isRoundTrip,
  waypointType,
}: Props) {
  // As high as the row. Measured here, it draws the line alone once more.
  const [{ height }, onLayout] = useComponentDimensions();
  const pinSize = textScaleParser(32);
  const hasLeg = Boolean(driveTimeString) && !isDestination;
  const legHeight = pinSize + standardsParser('xLarge', true) + scaleParser('52@vs');
  const pin = pinIcons[pinIcon(waypointType, isRoundTrip, isDestination)];
  return (
    <View onLayout={onLayout} style={{ width: pinSize }}>
      {height > 0 && <Dash height={height - (hasLeg ? legHeight : 0)} style={styles.line} />}
      <View.Column alignItems="center" justifyContent="center" style={{ width: pinSize, height: pinSize }}>
        <Image uri={pin} resizeMode="contain" style={[styles.pin, { width: pinSize, height: pinSize }]} />
        {index !== undefined && !isDestination && (
          <Text.BodyXSmallBold fontColor="$colors-baseWhite" style={styles.number}>
            {index + 1}
          </Text.BodyXSmallBold>
        )}
      </View.Column>
      {hasLeg && (
        <>
          <View style={styles.bar} />
          <View.Column alignItems="center" justifyContent="center" style={styles.clock}>
            <Icon icon="clock" size="mediumSmall" tintColor="$colors-baseBlue" />
          </View.Column>
          <Dash height={standardsParser('large', true)} style={styles.end} />
        </>
      )}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  line: { top: '20@vs' },
  pin: { position: 'absolute' },
  number: { marginBottom: '@small' },
  bar: {
    position: 'absolute',
    bottom: '@xLarge',
    alignSelf: 'center',
    width: '4@mvs',
    height: '52@vs',
    borderRadius: '@borderRadiusSmall',
    backgroundColor: '$colors-baseBlue',
  },
  clock: {
    position: 'absolute',
    bottom: '66@vs',
    alignSelf: 'center',
    width: '12@vs',
    height: '12@vs',
    borderRadius: '6@vs',
    backgroundColor: '$colors-baseWhite',
  },
  end: { bottom: '-4@vs' },
});
