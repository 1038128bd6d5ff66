import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

type Result = Record<string, unknown> | null;

/** The screen may be drawn again before its parameters are cleared; each result counts once. */
const takenResults = new WeakSet<object>();

/** Takes the choice that a picker's screen left in the parameters of this one. */
export function usePickerResult(id: string, onSelect?: (choice: never) => void) {
  const result = (useRoute().params as { result?: Result } | undefined)?.result;
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useEffect(() => {
    if (!result?.[id]) return;
    if (!takenResults.has(result)) {
      takenResults.add(result);
      onSelect?.(result[id] as never);
      navigation.setParams({ result: { [id]: null } });
    }
  }, [result, id, onSelect, navigation]);
}
