import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { memo } from 'react';
import { Pressable } from 'react-native';
import { Text } from '@/components/text';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import type { DayMark } from './dayMarks';
import type { CalendarTheme } from './useDatePicker';

interface CalendarDayProps {
  day: string;
  mark: DayMark;
  size: number;
  theme: CalendarTheme;
  onPress(day: { dateString: string }): void;
}

const markNames: Partial<Record<DayMark, string>> = {
  single: ', check in',
  first: ', check in',
  last: ', check out',
};

/** One day of a month. */
export const CalendarDay = memo(function CalendarDay({ day, mark, size, theme, onPress }: CalendarDayProps) {
  const isDisabled = mark === 'disabled';
  const isChosen = !isDisabled && mark !== 'free';
  const isEnd = isChosen && mark !== 'middle';
  const date = parseISO(day);
  return (
    <Pressable
      disabled={isDisabled}
      onPress={() => onPress({ dateString: day })}
      testID={`day_${day}`}
      role="button"
      aria-label={`${format(date, 'EEEE, MMMM d')}${markNames[mark] ?? ''}`}
      aria-pressed={isChosen}
      style={[styles.cell, { height: size }]}
    >
      {(mark === 'first' || mark === 'middle') && <View style={[styles.band, styles.toRight]} />}
      {(mark === 'last' || mark === 'middle') && <View style={[styles.band, styles.toLeft]} />}
      <View style={[styles.circle, { width: size - 4, height: size - 4 }, isEnd && styles.chosen]}>
        <Text.BodySmallSemiBold
          maxFontSizeMultiplier={1}
          fontColor={isChosen ? '$colors-baseWhite' : isDisabled ? '$colors-baseGrayLight' : undefined}
          style={theme.day}
        >
          {date.getDate()}
        </Text.BodySmallSemiBold>
      </View>
    </Pressable>
  );
});

const styles = ScaledStyleSheet.create({
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  circle: { borderRadius: 100, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: '$colors-interactionActive' },
  // The bands of neighbours meet: a stay is one piece.
  band: { position: 'absolute', top: 2, bottom: 2, backgroundColor: '$colors-interactionActive' },
  toRight: { left: '50%', right: 0 },
  toLeft: { left: 0, right: '50%' },
});
