import { type ComponentProps, useState } from 'react';
import type { TextInput } from 'react-native';
import { Icon, type IconKey } from '../icon';
import { Spinner } from '../spinner';
import { Text } from '../text';
import { ScaledStyleSheet } from '../theme';
import { View } from '../view';
import { BaseInput, type BaseInputProps } from './BaseInput';

export interface BoxedInputProps extends BaseInputProps {
  label?: string;
  icon?: IconKey;
  isLoading?: boolean;
  /** Colours the border; whoever draws the field shows the message. */
  error?: unknown;
  shouldShowFocusState?: boolean;
}

type FocusHandler = NonNullable<ComponentProps<typeof TextInput>['onFocus']>;
type BlurHandler = NonNullable<ComponentProps<typeof TextInput>['onBlur']>;

export function BoxedInput({
  id,
  label,
  multiline,
  onFocus,
  onBlur,
  icon,
  isLoading,
  error,
  shouldShowFocusState = true,
  setRef,
  ...props
}: BoxedInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const handleFocus: FocusHandler = (event) => {
    setIsFocused(true);
    onFocus?.(event);
  };
  const handleBlur: BlurHandler = (event) => {
    setIsFocused(false);
    onBlur?.(event);
  };
  return (
    <>
      {label ? <Text.FormLabel marginBottom="small">{label}</Text.FormLabel> : null}
      <View
        style={[
          styles.box,
          Boolean(error) && styles.error,
          multiline && styles.multiline,
          isFocused && shouldShowFocusState && styles.focused,
        ]}
      >
        {icon && (
          <View.Column marginHorizontal="base">
            <Icon icon={icon} size="medium" tintColor="$colors-baseGrayDark" />
          </View.Column>
        )}
        <BaseInput
          isFocused={isFocused}
          onPressPlaceholder={() => setIsFocused(true)}
          setRef={setRef}
          id={id}
          multiline={multiline}
          onFocus={handleFocus}
          onBlur={handleBlur}
          accessibilityLabel={label || props.placeholder}
          aria-invalid={Boolean(error)}
          {...props}
        />
        {isLoading && (
          <Spinner color="$colors-baseBrown" style={Boolean(props.value) && styles.besideClear} />
        )}
      </View>
    </>
  );
}

const styles = ScaledStyleSheet.create({
  box: {
    borderWidth: '@borderWidth',
    borderColor: '$colors-baseGrayDark',
    borderRadius: '@borderRadiusMedium',
    backgroundColor: '#FFFFFF',
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: '@medium',
  },
  besideClear: { marginRight: '@medium' },
  error: { borderColor: '$colors-interactionErrorRed' },
  multiline: { flexDirection: 'column', alignItems: 'flex-start', height: '96@vs', paddingTop: '@base' },
  focused: { borderColor: '$colors-interactionActive' },
});
