import { useLayoutEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ActionButton, Button } from '@/components/button';
import { Icon, type IconKey, isQuarvelIcon } from '@/components/icon';
import { Image } from '@/components/image';
import { useOfflineGuardedCallback } from '@/components/offlineGuard';
import { Text, Written } from '@/components/text';
import { ScaledStyleSheet, standardsParser } from '@/components/theme';
import { View, type ViewRef } from '@/components/view';
import type { FieldHandle } from '../types';

export interface SelectButtonProps {
  id: string;
  label?: string;
  /** The text of the choice. */
  value?: string;
  placeholder?: string;
  /** An icon key, or the name or address of a picture. */
  icon?: string;
  rightIcon?: IconKey;
  eventID?: string;
  /** Opens the screen with the choices. */
  navigate(): void;
  register?(handle: FieldHandle | null): void;
  /** Shows the offline notice instead of a screen that could find nothing. */
  offlineGuarded?: boolean;
  /** Adds a remove button beside the box. */
  onRemoveInput?(index: number | undefined): void;
  /** The picker's place in a list of pickers. */
  index?: number;
  outlined?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const offlineAudience = { audience: { offlineUserWithoutDatabase: true } };

function LeftIcon({ icon }: { icon: string }) {
  return (
    <View.Column marginRight="mediumSmall">
      {isQuarvelIcon(icon) ? (
        <Icon icon={icon} size="medium" tintColor="$colors-baseBrown" />
      ) : (
        <Image uri={icon} width={19} height={13} resizeMode="contain" />
      )}
    </View.Column>
  );
}

/** The box of a picker: looks like a text input, opens a screen. */
export function SelectButton({
  id,
  label,
  value,
  placeholder,
  icon,
  rightIcon,
  eventID,
  navigate,
  register,
  offlineGuarded,
  onRemoveInput,
  index,
  outlined = true,
  containerStyle,
}: SelectButtonProps) {
  const element = useRef<ViewRef>(null);
  // Before any effect in which another picker takes its choice and moves on to this one.
  useLayoutEffect(() => {
    register?.({ navigate, element });
    return () => register?.(null);
  }, [register, navigate]);
  const guardedNavigate = useOfflineGuardedCallback(navigate, offlineAudience);

  const text = value || placeholder;
  return (
    <View.Column setRef={element} style={containerStyle}>
      {label ? <Text.FormLabel marginBottom="small">{label}</Text.FormLabel> : null}
      <View.Row alignItems="center" backgroundColor="$colors-baseWhite" borderRadius="borderRadiusMedium">
        <Button
          id={id}
          eventID={eventID}
          testID={eventID}
          accessibilityLabel={[label, text].filter(Boolean).join(', ')}
          onPress={() => (offlineGuarded ? guardedNavigate() : navigate())}
          style={[styles.button, outlined && styles.outlined, onRemoveInput && styles.besideRemove]}
        >
          <View.Row flex alignItems="center" justifyContent="space-between">
            <View.Row flex alignItems="center">
              {icon ? <LeftIcon icon={icon} /> : null}
              <Text.BodySmall
                flex
                numberOfLines={1}
                ellipsizeMode="tail"
                fontColor={value ? '$colors-baseBrown' : '$colors-baseGray'}
                style={styles.text}
              >
                {value ? <Written text={value} /> : placeholder}
              </Text.BodySmall>
            </View.Row>
            {rightIcon && <Icon icon={rightIcon} size={14} tintColor="$colors-baseGrayDark" />}
          </View.Row>
        </Button>
        {onRemoveInput && (
          <ActionButton
            id="remove"
            icon="trashCan"
            size="largeSmall"
            tintColor="$colors-baseBrown"
            testID={`removeInput${index}`}
            eventID={`remove_input_${index}`}
            accessibilityLabel={`Remove ${text}`}
            onPress={() => onRemoveInput(index)}
          />
        )}
      </View.Row>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: '40@mvs',
    paddingVertical: '@none',
    paddingLeft: '@mediumSmall',
    paddingRight: '@mediumLarge',
    borderRadius: '@borderRadiusMedium',
  },
  outlined: { borderWidth: '@borderWidth', borderColor: '$colors-baseBrown' },
  besideRemove: { width: '90%', flexShrink: 1, marginRight: standardsParser('base') },
  text: { lineHeight: 30 },
});
