import sortBy from 'lodash/sortBy';
import { useMemo } from 'react';
import { View } from '@/components';
import { FormInput, FormSelect } from '@/components/form';
import { emailFieldProps } from '@/screens/auth/fieldProps';
import { selectOperators } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { states } from '@/utils/usStates';

const addressProps = { autoCapitalize: 'none', autoCorrect: false } as const;

function OperatorSelect() {
  const operators = useAppSelector(selectOperators);
  const options = useMemo(() => sortBy(Object.values(operators ?? {}), 'name'), [operators]);
  return (
    <FormSelect
      id="operatorId"
      label="Operator"
      placeholder="Operator"
      headerTitle="Operator"
      options={options}
      keyAccessor="id"
      labelAccessor="name"
      eventID="edit_operator"
    />
  );
}

/** What the campground is called, how to reach it, who runs it and in which state. */
export const ContactFields = () => (
  <View.Column gap="base">
    <FormInput
      id="name"
      label="Campground Name"
      placeholder="Campground Name"
      autoFocus
      autoCapitalize="words"
      nextInput="website"
    />
    <FormInput
      id="website"
      label="Website"
      placeholder="Website"
      keyboardType="url"
      nextInput="phoneNumber"
      {...addressProps}
    />
    <FormInput
      id="phoneNumber"
      label="Phone"
      placeholder="Phone"
      keyboardType="phone-pad"
      nextInput="email"
    />
    <FormInput id="email" placeholder="Email" nextInput="operatorId" {...emailFieldProps} />
    <OperatorSelect />
    <FormSelect
      id="region"
      label="State"
      placeholder="State"
      headerTitle="State"
      options={states}
      keyAccessor="id"
      labelAccessor="name"
      eventID="edit_region"
    />
  </View.Column>
);
