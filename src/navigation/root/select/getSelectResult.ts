/** The screen that asked is returned to and keeps its other parameters, also where routes open anew by default. */
export const returnToAsker = { pop: true, merge: true };

/** In the root stack the asking screen bears the same name as the root route that holds it. */
export function getSelectResult(stackType: 'root' | 'native', fromScreen: string, id: string, key: string) {
  const params = { result: { [id]: key } };
  return stackType === 'native' ? params : { screen: fromScreen, params, ...returnToAsker };
}
