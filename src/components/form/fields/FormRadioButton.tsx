import type { ReactNode } from 'react';
import { Icon, type IconKey } from '@/components/icon';
import { Image } from '@/components/image';
import type { ColorToken, SpacingName } from '@/components/theme';
import { View } from '@/components/view';
import { useForm } from '../useForm';
import { RadioButton } from './RadioButton';
import { useCardSelected } from './useCardSelected';

export interface RadioOption {
  value: unknown;
  label?: ReactNode;
  description?: string;
  /** The name or address of a picture. */
  imageUri?: string;
  icon?: IconKey;
  iconTintColor?: ColorToken;
}

export interface FormRadioButtonProps {
  option: RadioOption;
  id: string;
  justifyContent?: 'space-between' | 'flex-start';
  boxed?: boolean;
  /** For the space-between layout. */
  paddingVertical?: SpacingName;
  boldSelectedLabel?: boolean;
  isRow?: boolean;
  /** A second press takes the choice back. */
  canClear?: boolean;
}

/** One choice for a value of the form. */
export function FormRadioButton({
  option,
  id,
  justifyContent,
  boxed,
  paddingVertical,
  boldSelectedLabel,
  isRow,
  canClear,
}: FormRadioButtonProps) {
  const { value, setValue } = useForm(id);
  const { isSelected, selectStyle } = useCardSelected(value, option.value);
  const { label, description, imageUri, icon, iconTintColor } = option;
  const isSpread = justifyContent === 'space-between';
  const choose = (choice: unknown) => setValue(canClear && isSelected ? undefined : choice);
  const defaultPadding = boxed ? 'medium' : 'mediumSmall';

  const circle = <RadioButton.Selected selected={isSelected} />;
  const texts = (
    <>
      <RadioButton.Label label={label} boldSelectedLabel={boldSelectedLabel && isSelected} />
      {description ? <RadioButton.Description description={description} /> : null}
    </>
  );
  const image = imageUri && (
    <Image
      uri={imageUri}
      width={40}
      height={40}
      scaleVertically
      resizeMode="contain"
      marginLeft={isSpread ? 'small' : 'medium'}
    />
  );
  return (
    <View.Column>
      <View.Column justifyContent="center" style={boxed && selectStyle}>
        <RadioButton id={option.value} eventID={id} onPress={choose} selected={isSelected}>
          {isSpread ? (
            <View.Row
              flex
              justifyContent="space-between"
              paddingVertical={paddingVertical || defaultPadding}
              paddingHorizontal={boxed ? 'medium' : 'none'}
            >
              <View.Column flex marginRight="base">
                {texts}
              </View.Column>
              {image}
              {circle}
            </View.Row>
          ) : (
            <View.Row
              flexShrink
              paddingVertical={defaultPadding}
              paddingHorizontal={boxed ? 'medium' : 'none'}
              marginRight={isRow ? 'medium' : 'none'}
            >
              {circle}
              <View.Column flexShrink marginLeft="base">
                {texts}
              </View.Column>
              {image}
              {icon && <Icon icon={icon} size="mediumLarge" tintColor={iconTintColor} />}
            </View.Row>
          )}
        </RadioButton>
      </View.Column>
    </View.Column>
  );
}
