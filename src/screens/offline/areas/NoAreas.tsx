import { Image, ScaledStyleSheet, ScrollView, Text, View } from '@/components';

export function NoAreas() {
  return (
    <ScrollView topInset="header" bottomInset="bottom" contentContainerStyle={styles.page}>
      <Image uri="offline_maps_banner" width={172} height={152} resizeMode="contain" />
      <View.Column marginTop="large" paddingTop="large">
        <View style={styles.arrow}>
          <Image uri="arrow_jump" width={60} height={60} resizeMode="contain" />
        </View>
        <Text.Body textAlign="center">
          You currently do not have any offline maps. Tap on the plus icon above to create one!
        </Text.Body>
      </View.Column>
    </ScrollView>
  );
}

const styles = ScaledStyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: '@large' },
  arrow: { position: 'absolute', top: '-24@vs', right: 0 },
});
