import { useState } from 'react';
import { Icon, isQuarvelIcon } from '@/components/icon';
import { Image } from '@/components/image';
import { Text } from '@/components/text';
import { EventedTouchableOpacity } from '@/components/touchable';
import { View } from '@/components/view';
import { useForm } from '../useForm';
import { Checkbox } from './Checkbox';
import { FieldError } from './FieldError';
import { useMultiSelect } from './useMultiSelect';

export interface MultiSelectOption {
  name: string;
  label?: string;
  description?: string;
  /** An icon key, or the name or address of a picture. */
  icon?: string;
  /** "search-filters" draws the icon larger. */
  type?: string;
}

export interface FormMultiSelectProps {
  id: string;
  inputLabel?: string;
  /** Follows `inputLabel`, for a remark such as " (Select all that apply)". */
  label?: string;
  options?: MultiSelectOption[];
  /** How many options show before the rest is asked for. */
  collapseAfter?: number;
  /** Lets an option be excluded, too. */
  isTernaryControl?: boolean;
  removeBottomMargin?: boolean;
}

function OptionIcon({ icon, type }: Pick<MultiSelectOption, 'icon' | 'type'>) {
  if (!icon) return null;
  const isLarge = type === 'search-filters';
  if (isQuarvelIcon(icon)) {
    return (
      <View.Column marginRight="base">
        <Icon icon={icon} size={isLarge ? 24 : undefined} />
      </View.Column>
    );
  }
  const side = isLarge ? 24 : 16;
  return <Image uri={icon} width={side} height={side} marginRight="base" resizeMode="contain" />;
}

function CollapseToggle({ isCollapsed, onPress }: { isCollapsed: boolean; onPress(): void }) {
  const id = isCollapsed ? 'expand_options' : 'collapse_options';
  return (
    <EventedTouchableOpacity testID={id} eventID={id} onPress={onPress} aria-expanded={!isCollapsed}>
      <View.Row alignItems="center" paddingTop="small" paddingBottom="medium">
        <Text.BodySmallSemiBold marginRight="base">
          {isCollapsed ? 'View All' : 'Hide'}
        </Text.BodySmallSemiBold>
        <Icon
          icon={isCollapsed ? 'chevronDown' : 'chevronUp'}
          tintColor="$colors-baseBrown"
          size="mediumSmall"
        />
      </View.Row>
    </EventedTouchableOpacity>
  );
}

/** A list of checkboxes for one value of the form. */
export function FormMultiSelect({
  id,
  inputLabel,
  label,
  options,
  collapseAfter,
  isTernaryControl,
  removeBottomMargin = false,
}: FormMultiSelectProps) {
  const { value, setValue, error, registerView } = useForm(id);
  const { checkboxValues, onChangeCallback } = useMultiSelect(value, setValue, options);
  const [isCollapsed, setIsCollapsed] = useState(true);
  if (!options) return null;

  const shownOptions = isCollapsed && collapseAfter ? options.slice(0, collapseAfter) : options;
  return (
    <View.Column
      setRef={registerView}
      marginBottom={removeBottomMargin ? 'none' : 'mediumLarge'}
      role="group"
      aria-label={inputLabel || label}
    >
      {(inputLabel || label) && (
        <View.Row flexWrap="wrap" marginBottom="medium" testID={id}>
          {inputLabel ? <Text.Body>{inputLabel}</Text.Body> : null}
          {label ? <Text.Body>{label}</Text.Body> : null}
        </View.Row>
      )}
      {shownOptions.map((option) => (
        <Checkbox.SpaceBetween
          key={option.name}
          id={option.name}
          eventID={`${id}_${option.name}`}
          value={checkboxValues[option.name]}
          setValue={onChangeCallback}
          description={option.description}
          isTernaryControl={isTernaryControl}
        >
          <View.Row alignItems="center" flexShrink marginRight="base">
            <OptionIcon icon={option.icon} type={option.type} />
            <Checkbox.Label label={option.label} />
          </View.Row>
          <Checkbox.CheckboxIcon />
        </Checkbox.SpaceBetween>
      ))}
      {collapseAfter ? (
        <CollapseToggle isCollapsed={isCollapsed} onPress={() => setIsCollapsed(!isCollapsed)} />
      ) : null}
      <FieldError error={error} />
    </View.Column>
  );
}
