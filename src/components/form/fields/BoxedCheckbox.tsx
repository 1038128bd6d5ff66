import type { ReactNode } from 'react';
import { Icon, type IconKey } from '@/components/icon';
import { Text } from '@/components/text';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import { Checkbox, type CheckboxProps } from './Checkbox';
import { styles as cardStyles } from './useCardSelected';

export interface BoxedCheckboxProps
  extends Pick<
    CheckboxProps,
    'id' | 'eventID' | 'value' | 'setValue' | 'description' | 'error' | 'disabled' | 'setRef'
  > {
  /** A text, or an element in its place. */
  label?: ReactNode;
  subLabel?: string;
  /** An icon key, from a field description of the server as a rule. */
  icon?: string;
  compact?: boolean;
}

/** A checkbox drawn as a card. */
export function BoxedCheckbox({
  label,
  subLabel,
  icon,
  compact = false,
  value,
  disabled,
  ...props
}: BoxedCheckboxProps) {
  const alignItems = subLabel ? 'flex-start' : 'center';
  return (
    <Checkbox.LeftAligned {...props} value={value} disabled={disabled}>
      <View
        style={[
          styles.card,
          { alignItems },
          Boolean(value) && cardStyles.selectChecked,
          disabled && cardStyles.selectDisabled,
        ]}
      >
        <Checkbox.CheckboxIcon />
        <View.Row flex gap="base" justifyContent="space-between" alignItems={alignItems}>
          {typeof label === 'string' ? (
            <View.Column flexShrink>
              <Checkbox.Label label={label} />
              {subLabel ? (
                <View.Column marginTop={compact ? 'hairline' : 'small'}>
                  <Text.BodySmall>{subLabel}</Text.BodySmall>
                </View.Column>
              ) : null}
            </View.Column>
          ) : (
            label
          )}
          {icon && <Icon icon={icon as IconKey} size={compact ? 'large' : 'xLarge'} />}
        </View.Row>
      </View>
    </Checkbox.LeftAligned>
  );
}

const styles = ScaledStyleSheet.create({
  card: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    borderRadius: '@borderRadiusMedium',
    borderWidth: '@borderWidth',
    borderColor: '$colors-baseBrown',
    paddingVertical: '16@vs',
    paddingHorizontal: '@medium',
    backgroundColor: '$colors-baseWhite',
    gap: '@base',
  },
});
