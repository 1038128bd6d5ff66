import {
  type NavigationProp,
  type ParamListBase,
  useFocusEffect,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useCallback, useContext, useRef } from 'react';
import { StackTypeContext } from '@/components/hooks';
import { isWeb } from '@/utils/platform';
import { AutocompleteSelect } from './AutocompleteSelect';
import { SelectButton, type SelectButtonProps } from './SelectButton';
import { usePickerResult } from './usePickerResult';

/** In the browser, gives the keyboard's focus back to the control that opened a screen. Call the result before. */
function useReturningFocus() {
  const opener = useRef<HTMLElement>(null);
  useFocusEffect(
    useCallback(() => {
      opener.current?.focus({ preventScroll: true });
      opener.current = null;
    }, []),
  );
  return useCallback(() => {
    if (isWeb) opener.current = document.activeElement as HTMLElement | null;
  }, []);
}

export interface SelectProps
  extends Pick<SelectButtonProps, 'id' | 'label' | 'placeholder' | 'rightIcon' | 'eventID' | 'register'> {
  options: object[];
  /** The field of an option that holds its key. */
  keyAccessor?: string;
  /** The field of an option that holds its text. */
  labelAccessor?: string;
  value?: unknown;
  onSelect?(key: string): void;
  headerTitle?: string;
}

/** Picks one of a list of options, which opens as a screen of its own. */
function BaseSelect({
  id,
  options,
  keyAccessor = 'name',
  labelAccessor = 'label',
  value,
  onSelect,
  headerTitle = 'Select',
  placeholder = 'Select',
  rightIcon = 'chevronDown',
  ...props
}: SelectProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key: fromKey } = useRoute();
  const isNative = useContext(StackTypeContext) === 'native';
  usePickerResult(id, onSelect);
  const keepFocus = useReturningFocus();

  const navigate = () => {
    keepFocus();
    const params = { id, title: headerTitle, fromKey, options, keyAccessor, labelAccessor };
    navigation.navigate(isNative ? 'NativeStack' : 'Select', { screen: 'Select', params });
  };

  const records = options as Record<string, unknown>[];
  const chosen = records.find(({ [keyAccessor]: key }) => key === value || (key === '0' && value === 0));
  return (
    <SelectButton
      {...props}
      id={id}
      value={chosen && String(chosen[labelAccessor] ?? '')}
      placeholder={placeholder}
      rightIcon={rightIcon}
      navigate={navigate}
    />
  );
}

export const Select = Object.assign(BaseSelect, { Autocomplete: AutocompleteSelect });
