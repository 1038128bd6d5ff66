import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

type Result = Record<string, unknown> | null;

interface ResultParams {
  result?: Result;
  /** From the root's option list: the parameters for a screen nested in the route. */
  params?: { result?: Result } | null;
}

/** The screen may be drawn again before its parameters are cleared; each result counts once. */
const takenResults = new WeakSet<object>();

/** Takes the choice that a picker's screen left in the parameters of this one. */
export function usePickerResult(
  id: string,
  onSelect: ((choice: never) => void) | undefined,
  { readsNested = false } = {},
) {
  const params = useRoute().params as ResultParams | undefined;
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useEffect(() => {
    const take = (result: Result | undefined, cleared: ResultParams) => {
      if (!result?.[id]) return false;
      if (!takenResults.has(result)) {
        takenResults.add(result);
        onSelect?.(result[id] as never);
        navigation.setParams(cleared);
      }
      return true;
    };
    if (!take(params?.result, { result: { [id]: null } }) && readsNested) {
      take(params?.params?.result, { params: null });
    }
  }, [params, id, onSelect, readsNested, navigation]);
}
