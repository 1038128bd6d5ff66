/*
 * Draws the rows of a filled section and the edit button below them, and replays their unfolding
 * when the displayed values change. A shared value runs from 0 to 1 for the button, which comes
 * last, so its arrival at 1 marks the end of the whole sequence. The parent hears of the start and
 * the end through setLoading.
 */
import isEqual from 'lodash/isEqual';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ActionButton } from '@/components/button/ActionButton';
import { snakeCase } from '@/utils/words';
import type { SummaryRow } from '../sections/SectionConfig';
import { Row } from './Row';
import { unfold } from './unfold';

/** Calls back when what a section displays has changed, not for other changes of the form. */
function useOnFormChange(displayValues: unknown[], callback: () => void) {
  // Starts with the first values, so mounting does not count as a change. The effect has no
  // dependency list and compares by content after each render, because equal values may come in a
  // new array.
  const kept = useRef(displayValues);
  useEffect(() => {
    if (isEqual(kept.current, displayValues)) return;
    kept.current = displayValues;
    callback();
  });
}

interface Props {
  title: string;
  rows: SummaryRow[];
  /** What each of the rows shows. */
  displayValues: unknown[];
  /**
   * Opens the editor of the section when the button is pressed.
   */
  editOnPress(): void;
  setLoading(isLoading: boolean): void;
}

/** The summary of a filled section. Its rows unfold one by one, then the button that edits it. */
export function FormSectionAnimator({ title, rows, displayValues, editOnPress, setLoading }: Props) {
  const shown = useSharedValue(0);
  const animate = useCallback(() => {
    setLoading(true);
    // Back to 0 first, or the spring would start at 1 and nothing would be seen to move.
    shown.set(0);
    // The number of rows is the index after the last one: with 3 rows they start at 0, 350 and 700
    // ms, and the button at 1050 ms.
    shown.set(unfold(rows.length));
  }, [shown, setLoading, rows.length]);
  // Plays at mount, and again if the number of rows changes.
  useEffect(animate, [animate]);
  useOnFormChange(displayValues, animate);
  useAnimatedReaction(
    () => shown.get() === 1,
    (isThere, wasThere) => {
      // The reaction runs on the UI thread, while setLoading sets React state and has to be called
      // on the React Native one. It fires only on reaching 1, not while the value rests there.
      if (isThere && !wasThere) scheduleOnRN(setLoading, false);
    },
  );
  const style = useAnimatedStyle(() => ({ opacity: shown.get(), transform: [{ scaleY: shown.get() }] }));

  const id = `edit_${snakeCase(title)}`;
  return (
    <>
      {rows.map(({ label, numberOfLines }, index) => (
        <Row
          key={label}
          label={label}
          value={displayValues[index]}
          index={index}
          numberOfLines={numberOfLines}
        />
      ))}
      <Animated.View style={[styles.edit, style]}>
        <ActionButton
          icon="edit"
          label={`Edit ${title}`}
          labelStyle="ctaAction"
          id={id}
          eventID={id}
          onPress={editOnPress}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({ edit: { alignItems: 'flex-start' } });
