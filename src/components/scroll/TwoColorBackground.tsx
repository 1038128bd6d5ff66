import { StyleSheet } from 'react-native';
import { type ColorToken, colorParser } from '../theme';
import { View } from '../view';

export interface BackgroundColors {
  /** Seen when content is pulled past its beginning. */
  topColor?: ColorToken;
  /** Seen when content is pulled past its end. */
  bottomColor?: ColorToken;
}

export function TwoColorBackground({ topColor, bottomColor }: BackgroundColors) {
  if (!topColor || !bottomColor) return null;
  return (
    <View pointerEvents="none" style={styles.layer}>
      <View style={[styles.half, { backgroundColor: colorParser(topColor) }]} />
      <View style={[styles.half, { backgroundColor: colorParser(bottomColor) }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', width: '100%', height: '100%' },
  half: { width: '100%', height: '50%' },
});
