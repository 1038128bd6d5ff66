/*
 * Draws a row with a plus icon and the typed text as its title, and hands `result` back unchanged
 * when pressed.
 */
import { EventedTouchableOpacity, Icon } from '@/components';
import { RowLayout, ThumbnailBox } from './RowLayout';
import type { InputValue } from './types';

interface Props {
  result: InputValue;
  onResultSelected(result: InputValue): void;
}

/** Offers the typed text itself. */
export function InputValueRow({ result, onResultSelected }: Props) {
  // The event's `text` is the same for each such row; what was typed travels in `inputValue`.
  const { type, value } = result;
  return (
    <EventedTouchableOpacity
      eventID="select_inputValue"
      eventData={{ text: 'user_typed_text', inputValue: value, type }}
      onPress={() => onResultSelected(result)}
    >
      <RowLayout
        thumbnail={
          <ThumbnailBox>
            <Icon icon="plus" size={20} />
          </ThumbnailBox>
        }
        title={value}
      />
    </EventedTouchableOpacity>
  );
}
