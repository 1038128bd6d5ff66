import { PlainScreen } from '../PlainScreen';
import { useCampgroundLoginGate } from './useCampgroundLoginGate';

export function CampgroundDetailsScreen() {
  useCampgroundLoginGate();
  return <PlainScreen title="Campground" />;
}
