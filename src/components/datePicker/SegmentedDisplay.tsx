/*
 * Shows the two dates of a stay side by side, with `Add Date` in place of one that is unset.
 * `SegmentedDisplay` works out from both values which side comes next, and `Segment` draws what it
 * is told. Null, undefined and the empty text all count as unset.
 */
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { Text } from '@/components/text';
import { colorParser, ScaledStyleSheet, shadows } from '@/components/theme';
import { View } from '@/components/view';

interface SegmentedDisplayProps {
  startDate?: string | null;
  endDate?: string | null;
}

interface SegmentProps {
  title: string;
  /**
   * Read as ISO text: `2027-06-11` is shown as `06/11/27`.
   */
  date?: string | null;
  isNext: boolean;
  isLeft?: boolean;
}

function Segment({ title, date, isNext, isLeft }: SegmentProps) {
  return (
    <View.Column
      flex={1}
      paddingVertical="base"
      paddingHorizontal="medium"
      backgroundColor="$colors-baseWhite"
      style={[styles.segment, isLeft ? styles.left : styles.right, isNext && styles.next]}
    >
      <Text.BodyXSmallBold>{title}</Text.BodyXSmallBold>
      <Text.Body fontColor={date ? undefined : '$colors-baseGray'}>
        {date ? format(parseISO(date), 'MM/dd/yy') : 'Add Date'}
      </Text.Body>
    </View.Column>
  );
}

/** The days of arrival and departure. The one to choose next is outlined. */
export function SegmentedDisplay({ startDate, endDate }: SegmentedDisplayProps) {
  // The divider stands in for the inner borders that both segments leave out, so its colour has to
  // complete the outline. While a date is missing, one of the two sides is next and the divider
  // takes the active colour with it.
  const isComplete = Boolean(startDate && endDate);
  const dividerColor = colorParser(isComplete ? '$colors-baseBrown' : '$colors-interactionActive');
  // At most one side is next: CHECK IN while there is no start, even if an end is set, and CHECK
  // OUT once there is a start without an end.
  return (
    <View.Row marginHorizontal="mediumLarge" style={styles.pair}>
      <Segment title="CHECK IN" date={startDate} isNext={!startDate} isLeft />
      <View style={[styles.divider, { backgroundColor: dividerColor }]} />
      <Segment title="CHECK OUT" date={endDate} isNext={Boolean(startDate) && !endDate} />
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({
  pair: {
    ...shadows.quarvelBoxShadow,
    borderRadius: '@borderRadiusMedium',
    backgroundColor: '$colors-baseWhite',
  },
  segment: { borderWidth: '@borderWidth', borderColor: '$colors-baseBrown' },
  next: { borderColor: '$colors-interactionActive' },
  left: {
    borderRightWidth: 0,
    borderTopLeftRadius: '@borderRadiusMedium',
    borderBottomLeftRadius: '@borderRadiusMedium',
  },
  right: {
    borderLeftWidth: 0,
    borderTopRightRadius: '@borderRadiusMedium',
    borderBottomRightRadius: '@borderRadiusMedium',
  },
  divider: { width: '@borderWidth' },
});
