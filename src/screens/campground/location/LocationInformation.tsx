import { Image, Text, View } from '@/components';
import { hasValidCoords } from '@/map/geo';
import { selectHasDatabase } from '@/offline/databaseSlice';
import { useAppSelector } from '@/store/react';
import type { PlaceDetails } from '../details/useCampground';
import { isStationType } from '../details/usePlaceType';
import { CampgroundLabels } from './CampgroundLabels';
import { CampgroundMap } from './CampgroundMap';
import { TravelInformation } from './TravelInformation';
import { useCampgroundEffects } from './useCampgroundEffects';

interface Props {
  campground: PlaceDetails;
  locationType?: string;
}

const labelProps = { marginTop: 'mediumSmall', marginHorizontal: 'none' } as const;

/** Where the place is and how to get there. */
export function LocationInformation({ campground, locationType }: Props) {
  const { name, regionName, generalLocation, latitude, longitude } = campground;
  const { campgroundLabelPresent } = useCampgroundEffects();
  const hasDatabase = useAppSelector(selectHasDatabase);
  const isOnMap = hasValidCoords([latitude ?? 0, longitude ?? 0]);
  return (
    <View.Column marginVertical="largeSmall" gap="medium" testID="location_information">
      <View.Column>
        <Text.SubHeader textAlign="left" accessibilityRole="header">
          Location
        </Text.SubHeader>
        {campgroundLabelPresent && <CampgroundLabels containerProps={labelProps} />}
      </View.Column>
      {regionName ? (
        <Text.Body>
          {name} is located in {regionName}
        </Text.Body>
      ) : null}
      {isOnMap && <CampgroundMap campground={campground} />}
      {!isStationType(locationType) && hasDatabase && (
        <View.Row alignItems="center" gap="base">
          <Image uri="quarvel_logo_loading" width={25} height={34} resizeMode="contain" />
          <Text.Body>Location Saved Offline</Text.Body>
        </View.Row>
      )}
      {!generalLocation && <TravelInformation campground={campground} isOnMap={isOnMap} />}
    </View.Column>
  );
}
