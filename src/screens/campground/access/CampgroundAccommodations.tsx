import { DetailsSection } from '../details/DetailsSection';
import { useCampground } from '../details/useCampground';
import { FeatureGrid } from '../features/FeatureGrid';
import { describeAccommodation } from './accessKinds';

/** The kinds of sites that a campground has. */
export function CampgroundAccommodations() {
  const { accommodationTypes } = useCampground();
  if (!accommodationTypes?.length) return null;
  return (
    <DetailsSection title="Site Types">
      <FeatureGrid features={accommodationTypes.map(describeAccommodation)} />
    </DetailsSection>
  );
}
