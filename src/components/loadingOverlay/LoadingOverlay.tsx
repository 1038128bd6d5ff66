/*
 * Puts a backdrop with a large spinner inside a Veil, which picks how each platform brings it in
 * front of the app.
 */
import { Spinner } from '../spinner';
import { ScaledStyleSheet } from '../theme';
import { View } from '../view';
import { Veil } from './Veil';

/** Covers the whole screen while a request blocks it. */
export function LoadingOverlay({ isLoading }: { isLoading?: boolean }) {
  // Unmounting the Veil is what uncovers the screen, so nothing may stay mounted here while idle.
  if (!isLoading) return null;
  return (
    <Veil>
      <View.Column
        backgroundColor="$colors-overlay"
        alignItems="center"
        justifyContent="center"
        testID="loading_overlay"
        accessibilityLabel="Loading"
        accessibilityState={{ busy: true }}
        style={styles.fill}
      >
        <Spinner size="large" color="$colors-baseWhite" />
      </View.Column>
    </Veil>
  );
}

const styles = ScaledStyleSheet.create({ fill: { width: '100%', height: '100%' } });
