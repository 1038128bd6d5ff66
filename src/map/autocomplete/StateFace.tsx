import { Text } from 'react-native';
import { ScaledStyleSheet } from '@/components';

/** Draws the outline of the state whose `stateFaceKey` it holds. */
export function StateFace({ children }: { children?: string }) {
  return (
    <Text aria-hidden allowFontScaling={false} selectable={false} style={styles.outline}>
      {children}
    </Text>
  );
}

const styles = ScaledStyleSheet.create({
  outline: {
    fontFamily: 'Stateface-Regular',
    fontSize: 22,
    color: '$colors-baseBrown',
    textAlign: 'center',
  },
});
