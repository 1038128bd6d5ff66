import { View } from '@/components';
import { Select } from '@/components/form/fields/Select';
import { useFormValue } from '@/components/form/useForm';
import type { AutocompleteResult } from '@/map/search/types';

interface Props {
  label?: string;
  onPick(address: AutocompleteResult): void;
}

export function AddressField({ label, onPick }: Props) {
  const address = useFormValue('addressObject') as AutocompleteResult | null | undefined;
  const isUserPosition = useFormValue('userLocation') === true;
  return (
    <View.Column marginHorizontal="mediumLarge" marginBottom="small">
      <Select.Autocomplete
        id="address"
        endpoint="addresses"
        headerTitle=""
        nativeNavigation
        label={label}
        placeholder={isUserPosition ? 'Current Location' : 'Search by Address'}
        value={address}
        onSelect={onPick}
      />
    </View.Column>
  );
}
