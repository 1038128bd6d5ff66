import { isSpacingName, type SpacingName, standardsParser, verticalStyleRegex } from '../theme';
import { useStable } from './useStable';

type Side = '' | 'Top' | 'Bottom' | 'Left' | 'Right' | 'Horizontal' | 'Vertical';
type SpacingProperty = `margin${Side}` | `padding${Side}` | 'gap' | 'rowGap' | 'columnGap';

/** Spacing given by name, as in `marginTop="medium"`. */
export type SpacingProps = { [K in SpacingProperty]?: SpacingName };

export function spacingStyle(props: object): Record<string, number> {
  const style: Record<string, number> = {};
  for (const [name, value] of Object.entries(props)) {
    // pointerEvents="none" is no spacing.
    if (name !== 'pointerEvents' && isSpacingName(value))
      style[name] = standardsParser(value, verticalStyleRegex.test(name));
  }
  return style;
}

export function useSpacingProps(props: object): Record<string, number> {
  return useStable(spacingStyle(props));
}
