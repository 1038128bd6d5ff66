import { useContext } from 'react';
import { useMountEffect, View } from '@/components';
import { FormContext } from '@/components/form/FormContext';
import { FieldError } from '@/components/form/fields/FieldError';
import { useForm } from '@/components/form/useForm';
import { AccommodationCard } from './AccommodationCard';
import type { AccommodationOption } from './AccommodationOption';

/** Chooses one of the kinds of site. The first one is chosen at once, but not in place of an earlier choice. */
export function AccommodationSelect({ id, options }: { id: string; options: AccommodationOption[] }) {
  const { value, setValue, error, registerView } = useForm<string>(id);
  const { changeSet } = useContext(FormContext);
  useMountEffect(() => {
    if (!value && changeSet?.[id] === undefined && options.length) setValue(options[0].id);
  });
  return (
    <View.Column setRef={registerView}>
      {options.map((item) => (
        <AccommodationCard
          key={item.id}
          id={item.name}
          item={item}
          value={value}
          onPress={() => setValue(item.id)}
        />
      ))}
      <FieldError error={error} />
    </View.Column>
  );
}
