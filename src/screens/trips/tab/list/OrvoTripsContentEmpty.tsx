import { Image, ScaledStyleSheet, Text, View } from '@/components';

export const OrvoTripsContentEmpty = () => (
  <View.Column alignItems="center" gap="large" paddingTop="large">
    <Image uri="trips_banner" width={172} height={165} resizeMode="contain" />
    <View style={styles.text}>
      <Text.Body textAlign="center">
        You currently do not have any road trips. Tap on the plus icon above to create one!
      </Text.Body>
      <Image uri="arrow_jump" width={60} height={60} resizeMode="contain" style={styles.arrow} />
    </View>
  </View.Column>
);

const styles = ScaledStyleSheet.create({
  text: { maxWidth: '280@s', paddingTop: '@mediumLarge' },
  arrow: { position: 'absolute', right: '-10@s', top: '-30@vs' },
});
