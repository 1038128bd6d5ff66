/*
 * Shows one fixed, centred text and takes no input.
 */
import { Text, View } from '@/components';

export function DevOverrides() {
  return (
    <View.Column flex alignItems="center" justifyContent="center">
      <Text.Body>DevOverridesScreen</Text.Body>
    </View.Column>
  );
}
