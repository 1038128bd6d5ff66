/*
 * Shows a modal that names the two ends of a new trip and lists labels drawn from its filter
 * parameters. It keeps no state: both the system's close request and the button call `dismiss`,
 * after which the parent has to stop rendering it.
 */
import { Modal, ScrollView } from 'react-native';
import { Button, Icon, Image, readableColumn, ScaledStyleSheet, Text, View } from '@/components';
import type { Trip } from '@/store/models/resources';
import type { TripStop } from '../types';
import { getFilterLabels } from './getFilterLabels';

interface Props {
  trip: Trip;
  waypoints: TripStop[];
  dismiss(): void;
}

/** Greets a new trip with recommended stops. */
export function TripTaDah({ trip, waypoints, dismiss }: Props) {
  // A filter value such as 'a,b' gives two labels. With no labels the whole row of check marks is
  // left out, so no empty gap remains.
  const labels = getFilterLabels(trip.filterParams);
  // Both names depend on the order of `waypoints`. A single stop fills both ends, and an empty
  // list or a stop without a name gives an empty string, so the sentence never prints "undefined".
  const [start, end] = [waypoints[0]?.name ?? '', waypoints.at(-1)?.name ?? ''];
  return (
    <Modal transparent statusBarTranslucent animationType="fade" testID="tripTaDah" onRequestClose={dismiss}>
      <ScrollView style={styles.overlay} contentContainerStyle={styles.middle}>
        <View.Column style={styles.card}>
          <View.Column
            alignItems="center"
            gap="base"
            padding="mediumLarge"
            backgroundColor="$colors-baseNeutral"
          >
            <Image uri="trip_ta_dah" width={100} height={62} resizeMode="contain" />
            <Text.Title accessibilityRole="header">Ta-Dah!</Text.Title>
          </View.Column>
          <View.Column gap="mediumLarge" padding="mediumLarge">
            <Text.Body textAlign="center">
              {`We picked the highest rated places to camp between ${start} and ${end} that work best for your trip.`}
            </Text.Body>
            {labels.length > 0 && (
              <View.Row flexWrap="wrap" justifyContent="center" gap="medium">
                {labels.map((label) => (
                  <View.Row key={label} alignItems="center" gap="small">
                    <Icon icon="check" size="medium" tintColor="$colors-interactionActive" />
                    <Text.BodySmall>{label}</Text.BodySmall>
                  </View.Row>
                ))}
              </View.Row>
            )}
            <Button.Primary eventID="explore_my_trip" onPress={dismiss}>
              <Text.CtaButton fontColor="$colors-baseWhite">Explore My Trip</Text.CtaButton>
            </Button.Primary>
          </View.Column>
        </View.Column>
      </ScrollView>
    </Modal>
  );
}

/**
 * `flexGrow` stretches short content to the height of the scroll view, without which
 * `justifyContent` could not centre the card. Taller content grows past that height and scrolls.
 */
const styles = ScaledStyleSheet.create({
  overlay: { backgroundColor: '$colors-overlay' },
  middle: { flexGrow: 1, justifyContent: 'center', padding: '@medium' },
  card: {
    ...readableColumn,
    overflow: 'hidden',
    borderRadius: '@borderRadiusLarge',
    backgroundColor: '$colors-baseWhite',
  },
});
