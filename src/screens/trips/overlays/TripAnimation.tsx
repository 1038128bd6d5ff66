/*
 * Plays the looping animation of a trip being built, sized in percentages, so its parent needs a
 * height of its own.
 */
import { StyleSheet } from 'react-native';
import { Animation, View } from '@/components';

export const TripAnimation = () => (
  <View.Column limitWidthForTablets style={styles.box}>
    <Animation name="tripBuilding" loop resizeMode="contain" style={styles.animation} />
  </View.Column>
);

const styles = StyleSheet.create({
  box: { width: '80%', height: '30%' },
  animation: { width: '100%', height: '100%' },
});
