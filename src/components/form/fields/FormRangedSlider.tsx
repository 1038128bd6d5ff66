import { useEffect, useState } from 'react';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { useIsDimmed } from '../DimmedContext';
import { useForm, useFormValue } from '../useForm';
import { BoxedDataDisplay } from './BoxedDataDisplay';
import { RangedSlider } from './slider/RangedSlider';
import { SliderThumb } from './slider/SliderThumb';
import type { Range } from './slider/useRangeSlider';

export interface FormRangedSliderProps {
  id: string;
  highId: string;
  label?: string;
  highLabel?: string;
  min?: number;
  max?: number;
  step?: number;
  initValue?: number;
  initValueHigh?: number;
  /** Stands before each number, such as "$". */
  prefix?: string;
  /** A form value that switches the range off while it is true. */
  inactiveId?: string;
}

const renderThumb = () => <SliderThumb />;

/** A low and a high number, chosen with one slider. */
export function FormRangedSlider({
  id,
  highId,
  label,
  highLabel,
  min = 0,
  max = 100,
  step,
  initValue = 0,
  initValueHigh = 0,
  prefix = '',
  inactiveId,
}: FormRangedSliderProps) {
  const { value: storedLow, setValue: setLow } = useForm<number>(id);
  const { value: storedHigh, setValue: setHigh } = useForm<number>(highId);
  const isInactive = Boolean(useFormValue(inactiveId));
  const isOff = useIsDimmed() || isInactive;
  const [chosen, setChosen] = useState<Range>([storedLow || initValue, storedHigh || initValueHigh]);

  const store = ([low, high]: Range) => {
    setLow(low);
    setHigh(high);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: what a slide stores stands until its end
  useEffect(() => {
    if (!isOff) store(chosen);
  }, [isOff, chosen]);

  const range: Range = [storedLow ?? chosen[0], storedHigh ?? chosen[1]];
  const [lowText, highText] = range.map((number) => `${prefix}${number}`);
  return (
    <View.Column marginBottom="mediumLarge">
      <View.Column marginTop="medium" marginBottom="large">
        <BoxedDataDisplay
          displayVal={lowText}
          displayLabel={label}
          secondaryDisplayVal={highText}
          secondaryDisplayLabel={highLabel}
          labelStyle="bodySmall"
          valueStyle="bodyLargeBold"
        />
      </View.Column>
      <RangedSlider
        // A slider keeps its thumbs in place when its values are set from outside, as on being switched on.
        key={String(isOff)}
        renderThumb={renderThumb}
        min={min}
        max={max}
        step={step}
        value={range}
        onValueChange={store}
        onSlidingComplete={(pair) => {
          store(pair);
          setChosen(pair);
        }}
        labels={[
          { accessibilityLabel: label || id, valueText: lowText },
          { accessibilityLabel: highLabel || highId, valueText: highText },
        ]}
        testID={id}
      />
      {!isInactive && (
        <View.Row marginTop="mediumLarge" alignItems="center" justifyContent="space-between">
          <Text.BodySemiBold>{lowText}</Text.BodySemiBold>
          <Text.BodySemiBold>{highText}</Text.BodySemiBold>
        </View.Row>
      )}
    </View.Column>
  );
}
