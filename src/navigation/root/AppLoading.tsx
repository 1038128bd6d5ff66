import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/components/image/images';
import { scaleParser } from '@/components/theme';

/** Up while the app starts, before any provider stands. */
export function AppLoading() {
  return (
    <View style={styles.layer} accessibilityLabel="The Quarvel" accessibilityRole="image">
      <Image
        source={images.quarvel_logo_loading}
        style={{ width: scaleParser('71@ms0.4'), height: scaleParser('95@ms0.4') }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
});
