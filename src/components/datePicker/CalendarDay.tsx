import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { memo } from 'react';
import { useIsLow } from '@/components/hooks';
import { Icon, type IconKey } from '@/components/icon';
import { Text } from '@/components/text';
import { type ColorToken, colorParser, ScaledStyleSheet } from '@/components/theme';
import { EventedTouchableOpacity } from '@/components/touchable';
import { View } from '@/components/view';
import { type SelectedStatus, selectedStyle } from './selection';
import type { CalendarTheme } from './useDatePicker';

interface CalendarDayProps {
  day: string;
  /** Height of the band behind chosen days; the cell is as wide as its column. */
  size: number;
  theme: CalendarTheme;
  selection?: SelectedStatus;
  /** Ignores touches. */
  disabled?: boolean;
  color?: ColorToken;
  backgroundColor?: ColorToken;
  icon?: IconKey;
  iconColor?: ColorToken;
  /** What the colours say, for those who don't see them. */
  description?: string;
  eventID?: string;
  onPress(day: { dateString: string }): void;
}

/** Above and below the bands, which would else run into those of the next week. */
const BAND_GAP = 2;

/** On a phone on its side a band is no higher than a finger needs. */
const LOW_BAND = 40;

const eventData = { control: 'button' };

const selectionNames: Partial<Record<SelectedStatus, string>> = {
  selected: 'check in',
  selectedStart: 'check in',
  selectedEnd: 'check out',
};

/** One day of a month. */
export const CalendarDay = memo(function CalendarDay({
  day,
  size,
  theme,
  selection,
  disabled,
  color = disabled ? '$colors-baseGrayLight' : undefined,
  backgroundColor,
  icon,
  iconColor,
  description,
  eventID,
  onPress,
}: CalendarDayProps) {
  const height = useIsLow() ? Math.min(size, LOW_BAND) : size;
  const date = parseISO(day);
  const name = [format(date, 'EEEE, MMMM d'), selection && selectionNames[selection], description];
  return (
    <EventedTouchableOpacity
      disabled={disabled}
      onPress={() => onPress({ dateString: day })}
      eventID={eventID}
      eventData={eventData}
      testID={`day_${day}`}
      aria-label={name.filter(Boolean).join(', ')}
      aria-pressed={Boolean(selection)}
      style={[styles.cell, { minHeight: height + 2 * BAND_GAP }]}
    >
      {backgroundColor && (
        <View style={[styles.background, { backgroundColor: colorParser(backgroundColor) }]} />
      )}
      {selection && <View style={[styles.band, selectedStyle(selection, height)]} />}
      {icon && (
        <Icon icon={icon} size="mediumSmall" tintColor={selection ? '$colors-baseWhite' : iconColor} />
      )}
      <Text.BodySmallSemiBold
        maxFontSizeMultiplier={1}
        fontColor={selection ? '$colors-baseWhite' : color}
        style={theme.day}
      >
        {date.getDate()}
      </Text.BodySmallSemiBold>
    </EventedTouchableOpacity>
  );
});

const styles = ScaledStyleSheet.create({
  cell: { flexDirection: 'row', gap: 1, alignItems: 'center', justifyContent: 'center' },
  band: {
    position: 'absolute',
    top: BAND_GAP,
    left: 0,
    right: 0,
    backgroundColor: '$colors-interactionActive',
  },
  background: {
    position: 'absolute',
    top: BAND_GAP,
    bottom: BAND_GAP,
    left: BAND_GAP,
    right: BAND_GAP,
    borderRadius: '@borderRadiusMedium',
  },
});
