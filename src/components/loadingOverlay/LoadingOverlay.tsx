import { Modal } from 'react-native';
import { Spinner } from '../spinner';
import { ScaledStyleSheet } from '../theme';
import { View } from '../view';

/** Covers the whole screen while a request blocks it. */
export function LoadingOverlay({ isLoading }: { isLoading?: boolean }) {
  if (!isLoading) return null;
  return (
    <Modal transparent animationType="fade" visible statusBarTranslucent>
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
    </Modal>
  );
}

const styles = ScaledStyleSheet.create({ fill: { width: '100%', height: '100%' } });
