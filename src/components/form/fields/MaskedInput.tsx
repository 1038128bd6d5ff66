import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import type { TextInput, TextInputChangeEvent } from 'react-native';
import { formatWithMask, type Mask } from 'react-native-mask-input';
import { BaseInput, type BoxedInputProps } from '@/components/input';
import { getCaret, setCaret } from '@/components/input/caret';
import { assignRef } from '@/components/touchable/webRole';

export interface MaskedInputProps extends Omit<BoxedInputProps, 'value' | 'onChange' | 'onChangeText'> {
  mask: Mask;
  /** Without the mask's own characters. */
  value: string;
  setValue(bareText: string): void;
}

/** Writing the mask anew would send the caret to the end; it stays behind the character just typed. */
function useCaret() {
  const input = useRef<TextInput>(null);
  const [edit, setEdit] = useState<{ caret: number }>();
  useLayoutEffect(() => {
    if (edit) setCaret(input.current, edit.caret);
  }, [edit]);
  return { input, moveCaret: (caret: number) => setEdit({ caret }) };
}

const getDigits = (text: string) => text.replace(/\D/g, '');

/** A stored text that the mask would cut short shows as it is: else it would look like another number, or like none. */
function getShownText(text: string, mask: Mask) {
  const { masked } = formatWithMask({ text, mask });
  const digits = getDigits(masked);
  const isWhole = digits ? getDigits(text).endsWith(digits) : !text;
  return isWhole ? masked : text;
}

/** Shows a text in the frame of a mask. */
export function MaskedInput({ mask, value, setValue, setRef, ...props }: MaskedInputProps) {
  const { input, moveCaret } = useCaret();
  const handleRef = useCallback(
    (element: TextInput | null) => {
      input.current = element;
      assignRef(setRef, element);
    },
    [input, setRef],
  );
  const change = (event: TextInputChangeEvent) => {
    const { text } = event.nativeEvent;
    const before = formatWithMask({ text: text.slice(0, getCaret(event)), mask });
    setValue(formatWithMask({ text, mask }).unmasked);
    moveCaret(before.masked.length);
  };
  return (
    <BaseInput.Boxed
      clearButtonMode="never"
      {...props}
      setRef={handleRef}
      value={getShownText(value, mask)}
      onChange={change}
    />
  );
}

const digits = (count: number): RegExp[] => Array(count).fill(/\d/);
/** A number from the address book brings the country's 1, which no area code begins with. */
export const phoneMask: Mask = (text = '') => {
  const hasCountry = /^1\d{10}/.test(text.replace(/\D/g, ''));
  return ['(', hasCountry ? /[^1\D]/ : /\d/, ...digits(2), ')', ' ', ...digits(3), '-', ...digits(4)];
};
