import { memo, type ReactNode, type Ref, useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from '@/components/text';
import { ScaledStyleSheet } from '@/components/theme';
import { EventedTouchableOpacity } from '@/components/touchable';
import { View, type ViewRef } from '@/components/view';
import { CheckboxContext, type CheckboxValue } from './CheckboxContext';
import { CheckboxIcon } from './CheckboxIcon';
import { checkable } from './checkable';
import { FieldError } from './FieldError';

export interface CheckboxProps {
  id?: string;
  children?: ReactNode;
  value?: unknown;
  /** Gets true or false, or the next of 0, 1 and 2 for a ternary checkbox. */
  // biome-ignore lint/suspicious/noExplicitAny: the kind of value follows isTernaryControl
  setValue?(value: any, id: string | undefined): void;
  /** Adds a third state that rules the option out. */
  isTernaryControl?: boolean;
  description?: string;
  error?: string[];
  eventID?: string;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  setRef?: Ref<ViewRef>;
}

const ariaStates = { 0: false, 1: true, 2: 'mixed' } as const;

/** Its content is composed by the caller, as a rule of a `CheckboxIcon` and a `Label`. */
function BaseCheckbox({
  id,
  children,
  value,
  setValue,
  isTernaryControl = false,
  description,
  error,
  eventID,
  style,
  disabled = false,
  setRef,
}: CheckboxProps) {
  const checkboxValue = isTernaryControl ? ((value || 0) as CheckboxValue) : value ? 1 : 0;
  const state = useMemo(() => ({ id, checkboxValue }) as const, [id, checkboxValue]);
  const press = () => setValue?.(isTernaryControl ? (checkboxValue + 1) % 3 : !value, id);
  return (
    <CheckboxContext value={state}>
      <EventedTouchableOpacity
        ref={setRef}
        testID={`checkbox_${id}`}
        eventID={`checkbox_${eventID || id}_to_${!value}`}
        eventData={{ control: 'checkbox', value: String(value) }}
        disabled={disabled}
        onPress={press}
        style={[styles.checkbox, style, error && styles.withError]}
        {...checkable('checkbox', ariaStates[checkboxValue])}
      >
        <View.Row alignItems="center" justifyContent="space-between">
          {children}
        </View.Row>
        {description ? (
          <Text.BodySmall marginRight="xLarge" marginTop={id === 'all' ? 'medium' : 'none'}>
            {description}
          </Text.BodySmall>
        ) : null}
      </EventedTouchableOpacity>
      <FieldError error={error} />
    </CheckboxContext>
  );
}

const SpaceBetween = (props: Omit<CheckboxProps, 'style'>) => (
  <BaseCheckbox {...props} style={styles.spaceBetween} />
);

const LeftAligned = (props: Omit<CheckboxProps, 'style'>) => <BaseCheckbox {...props} style={undefined} />;

const Label = memo(function Label({ label }: { label: unknown }) {
  return <Text.Body>{String(label ?? '')}</Text.Body>;
});

const styles = ScaledStyleSheet.create({
  checkbox: { marginBottom: '@medium' },
  withError: { marginBottom: '@small' },
  spaceBetween: { justifyContent: 'space-between' },
});

export const Checkbox = Object.assign(BaseCheckbox, { SpaceBetween, LeftAligned, CheckboxIcon, Label });
