import { type ComponentProps, useState } from 'react';
import { BaseInput } from '@/components/input';
import { View } from '@/components/view';
import { FieldError } from './FieldError';
import { type TextFieldProps, useTextField } from './useTextField';

const isPrice = (value: unknown) => Boolean(value) || value === 0;
const getFirstPrice = (text: string) => /\d+(?:\.\d{0,2})?/.exec(text)?.[0] ?? '';

type InputProps = ComponentProps<typeof BaseInput.Boxed>;

export function FormInputPrice(props: TextFieldProps) {
  const { form, inputProps } = useTextField(props);
  const { value, setValue, error } = form;
  const { nextInput, returnKeyShouldSubmit, ...ownProps } = props;
  const [text, setText] = useState(isPrice(value) ? `$ ${value}` : '');

  const onChangeText = (typed: string) => {
    const price = getFirstPrice(typed);
    setText(typed && `$ ${price}`);
    setValue(price);
  };
  const onFocus: InputProps['onFocus'] = () => {
    if (!isPrice(value)) setText('$ ');
  };
  const onBlur: InputProps['onBlur'] = () => {
    if (!isPrice(value)) return setText('');
    const price = Number(value).toFixed(2);
    setText(`$ ${price}`);
    setValue(price);
  };
  return (
    <View.Column marginBottom="small">
      <BaseInput.Boxed
        {...ownProps}
        {...inputProps}
        value={text}
        // The sign alone goes with the focus, and its button would go just as the tab key arrives there.
        clearButtonMode={isPrice(value) ? undefined : 'never'}
        onChangeText={onChangeText}
        onFocus={onFocus}
        onBlur={onBlur}
      />
      <FieldError error={error} />
    </View.Column>
  );
}
