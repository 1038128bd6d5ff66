import { View } from '@/components';
import type { FieldOverride } from '@/components/form/FormFieldContext';
import { FormSelect } from '@/components/form/fields/FormSelect';
import { AccommodationSelect } from './dateSite/AccommodationSelect';

/** The fields that reservations draw their own way. */
export const renderReservationField: FieldOverride = ({ type, name, label, placeholder, options }) => {
  if (type === 'accommodation') return <AccommodationSelect id={name} options={options ?? []} />;
  if (type !== 'select' || !options) return undefined;
  return (
    <View.Column marginTop="medium">
      <FormSelect
        id={name}
        label={label}
        placeholder={placeholder}
        options={options}
        keyAccessor="value"
        labelAccessor="name"
        headerTitle={label}
        eventID={`reservation_wizard_form_select_${name}`}
      />
    </View.Column>
  );
};
