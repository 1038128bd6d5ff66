import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { type ColorToken, colorParser } from '../theme';

/** The ring that turns while something is on its way. Beside words that say so it is `aria-hidden`. */
export const Spinner = ({ color, ...props }: ActivityIndicatorProps & { color: ColorToken }) => (
  <ActivityIndicator accessibilityLabel="Loading" color={colorParser(color)} {...props} />
);
