import { useMountEffect, View } from '@/components';
import { FieldError } from '@/components/form/fields/FieldError';
import { useForm } from '@/components/form/useForm';
import { AccommodationCard } from './AccommodationCard';
import type { AccommodationOption } from './AccommodationOption';

/** Chooses one of the kinds of site. The first one is chosen at once. */
export function AccommodationSelect({ id, options }: { id: string; options: AccommodationOption[] }) {
  const { value, setValue, error, registerView } = useForm<string>(id);
  useMountEffect(() => {
    if (!value && options.length) setValue(options[0].id);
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
