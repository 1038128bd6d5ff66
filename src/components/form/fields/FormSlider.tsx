import pluralize from 'pluralize';
import { useEffect } from 'react';
import { View } from '@/components/view';
import { useIsDimmed } from '../DimmedContext';
import { useForm } from '../useForm';
import { BoxedDataDisplay } from './BoxedDataDisplay';
import { Slider } from './slider/Slider';
import { SliderThumb } from './slider/SliderThumb';

export interface FormSliderProps {
  id: string;
  min?: number;
  max?: number;
  step?: number;
  /** Stored at first when the form has no number yet. */
  initValue?: number;
  /** A noun in the singular, counted by the value. */
  label?: string;
}

const renderThumb = () => <SliderThumb />;

/** A number, chosen with a slider. */
export function FormSlider({ id, min = 0, max = 100, step, initValue, label = '' }: FormSliderProps) {
  const { value, setValue } = useForm(id);
  const isDimmed = useIsDimmed();

  // biome-ignore lint/correctness/useExhaustiveDependencies: only at first, or once the field comes into use
  useEffect(() => {
    if (initValue && !value && !isDimmed) setValue(initValue);
  }, [isDimmed]);

  const count = Number(value) || 0;
  const noun = pluralize(label, count);
  return (
    <View.Column marginBottom="mediumLarge">
      <View.Column marginBottom="xLarge">
        <BoxedDataDisplay displayVal={String(count)} displayLabel={noun} />
      </View.Column>
      <Slider
        // A slider keeps its thumb in place when its value is set from outside, as the first value is.
        key={String(isDimmed)}
        renderThumb={renderThumb}
        min={min}
        max={max}
        step={step}
        value={count}
        onValueChange={setValue}
        onSlidingComplete={setValue}
        accessibilityLabel={label || id}
        valueText={`${count} ${noun}`.trim()}
        testID={id}
      />
    </View.Column>
  );
}
