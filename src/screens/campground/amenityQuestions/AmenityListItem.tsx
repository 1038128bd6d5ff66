/*
 * Draws one amenity question as an icon, its text and a radio group of three answers. A press is
 * kept in the row's own state and also handed up, as the question's key with the number of the
 * answer. The exported memo compares the question alone, so a parent that passes new values or a
 * new callback doesn't redraw the row.
 */
import { memo, useState } from 'react';
import { RadioButton } from '@/components/form/fields/RadioButton';
import { Icon, type IconKey } from '@/components/icon';
import { Text } from '@/components/text';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import { type AmenityQuestion, AmenityResponse } from './AmenityResponse';

type Choice = keyof typeof AmenityResponse;

export interface AmenityListItemProps {
  question: AmenityQuestion;
  /** Read when the row first shows; it keeps its own choice from then on. */
  initialValue?: Choice;
  /**
   * A row may go on using the callback of an earlier render, since the memo ignores a change of
   * it. The caller has to pass one that reads its values at the press, as AmenityList does.
   */
  onAmenityChange(key: string, response: AmenityResponse): void;
}

/**
 * Order on screen, not that of the stored numbers. The layout goes by name: 'Unsure' takes the
 * spare width and 'Yes', in the middle, has the margins on both sides.
 */
const choices: Choice[] = ['Unsure', 'Yes', 'No'];

function Item({ question, initialValue, onAmenityChange }: AmenityListItemProps) {
  const [selected, setSelected] = useState(initialValue);
  const answer = (choice: Choice) => {
    // Needed besides the report below: a new initialValue doesn't reach the state, so without this
    // the answer would be stored but not shown.
    setSelected(choice);
    onAmenityChange(question.key, AmenityResponse[choice]);
  };
  return (
    <View.Column marginTop="medium">
      <View.Row alignItems="center" marginBottom="medium">
        <View.Column
          alignItems="center"
          justifyContent="center"
          marginRight="mediumSmall"
          backgroundColor="$colors-baseNeutral"
          borderRadius="borderRadiusMedium"
          style={styles.icon}
        >
          <Icon icon={question.icon as IconKey} size="largeSmall" tintColor="$colors-baseBlack" />
        </View.Column>
        <View.Column flex>
          <Text.Body>{question.question}</Text.Body>
        </View.Column>
      </View.Row>
      <View.Row marginBottom="mediumSmall" role="radiogroup" aria-label={question.question}>
        {choices.map((choice) => (
          <View.Column
            key={choice}
            flex={choice === 'Unsure'}
            marginHorizontal={choice === 'Yes' ? 'base' : undefined}
          >
            <RadioButton id={choice} eventID={question.key} onPress={answer} selected={selected === choice}>
              <View.Row alignItems="center" flex style={[styles.box, selected === choice && styles.selected]}>
                <RadioButton.Selected selected={selected === choice} />
                <View.Column marginLeft="base">
                  <RadioButton.Label label={choice} />
                </View.Column>
              </View.Row>
            </RadioButton>
          </View.Column>
        ))}
      </View.Row>
      <View.Divider backgroundColor="$colors-baseGrayLight" />
    </View.Column>
  );
}

/** A question with its three answers; other questions' answers don't draw it again. */
export const AmenityListItem = memo(
  Item,
  (before, after) =>
    before.question.key === after.question.key && before.question.value === after.question.value,
);

/**
 * Border and padding add up to 12 in both states: 1 + 11 for a plain box, 2 + 10 for the selected
 * one.
 */
const getBorder = (width: number, color: string) => ({
  borderWidth: width,
  borderColor: color,
  // The wider border takes its room from the padding, so that nothing moves.
  padding: 12 - width,
});

const styles = ScaledStyleSheet.create({
  icon: { width: '48@s', height: '48@s' },
  box: { borderRadius: '@borderRadiusMedium', ...getBorder(1, '$colors-baseGray') },
  selected: getBorder(2, '$colors-interactionActive'),
});
