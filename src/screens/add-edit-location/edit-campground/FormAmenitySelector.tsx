import { useForm } from '@/components/form/useForm';
import { AmenitySelector } from './AmenitySelector';
import type { AmenityField } from './amenityFields';

export function FormAmenitySelector(field: AmenityField) {
  const { value, setValue } = useForm(field.id);
  return <AmenitySelector {...field} value={value} setValue={setValue} />;
}
