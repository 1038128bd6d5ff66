import sortBy from 'lodash/sortBy';
import { useMemo } from 'react';
import { FormSelect } from '@/components/form';
import { selectOperators } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';

const unknown = { id: 'null', name: 'Unknown' };

export function OperatorSelect() {
  const operators = useAppSelector(selectOperators);
  const options = useMemo(
    () => [unknown, ...sortBy(Object.values(operators ?? {}), 'name').map(({ id, name }) => ({ id, name }))],
    [operators],
  );
  return (
    <FormSelect
      id="operatorId"
      label="Operator"
      placeholder="Select"
      headerTitle="Operator"
      eventID="edit_operator"
      options={options}
      keyAccessor="id"
      labelAccessor="name"
    />
  );
}
