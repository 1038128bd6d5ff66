import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { SelectButton, type SelectButtonProps } from './SelectButton';
import { usePickerResult } from './usePickerResult';

type Endpoint = 'unified' | 'campgrounds' | 'cities' | 'places' | 'addresses';

export interface AutocompleteSelectProps
  extends Omit<SelectButtonProps, 'value' | 'navigate' | 'eventID' | 'rightIcon'> {
  /** The chosen result. */
  value?: object | null;
  // biome-ignore lint/suspicious/noExplicitAny: each endpoint has its own kind of result
  onSelect?(result: any): void;
  endpoint?: Endpoint;
  /** The fields of the result that the box shows. */
  displayValues?: string[];
  includeAddresses?: boolean;
  showNearMe?: boolean;
  /** Opens the search in the modal stack. */
  nativeNavigation?: boolean;
  headerTitle?: string;
}

const getText = (result: object, fields: string[]) =>
  fields
    .map((field) => (result as Record<string, unknown>)[field])
    .filter(Boolean)
    .join(', ');

/** Picks a place, campground or address by a search that opens as a screen of its own. */
export function AutocompleteSelect({
  id,
  value,
  onSelect,
  endpoint = 'unified',
  displayValues = endpoint === 'addresses' ? ['address'] : ['name', 'region'],
  includeAddresses = endpoint === 'addresses',
  showNearMe,
  nativeNavigation,
  headerTitle: title,
  placeholder,
  ...props
}: AutocompleteSelectProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { name: fromScreen, key: fromKey } = useRoute();
  usePickerResult(id, onSelect);

  const navigate = () => {
    const screen = 'AutocompleteScreen';
    const params = {
      id,
      endpoint,
      fromKey,
      fromScreen,
      includeAddresses,
      nativeNavigation,
      placeholder,
      showNearMe,
      title,
    };
    if (nativeNavigation) navigation.navigate('NativeStack', { screen, params });
    else navigation.navigate(screen, params);
  };

  return (
    <SelectButton
      {...props}
      id={id}
      eventID={`select_button_${id}`}
      value={value ? getText(value, displayValues) : undefined}
      placeholder={placeholder}
      navigate={navigate}
    />
  );
}
