import { ScrollView, View } from '@/components';
import { SavedLocations } from './SavedLocations';
import { TripPlanner } from './TripPlanner';

/** What the Trips tab opens with: the user's trips, and below them the saved lists. */
export const TripsScreen = () => (
  <ScrollView topInset="header" bottomInset="bottom">
    <View.Column gap="xLarge" paddingBottom="mediumLarge">
      <TripPlanner />
      <SavedLocations />
    </View.Column>
  </ScrollView>
);
