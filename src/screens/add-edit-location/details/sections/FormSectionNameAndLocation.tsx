import type { Point } from 'geojson';
import { useMemo } from 'react';
import { Text, View } from '@/components';
import { FormInput } from '@/components/form';
import { useCampgroundMap } from '@/map/search/useCampgroundMap';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { FieldColumn } from '@/screens/auth/FieldColumn';
import type { LocationModel, LocationRecord } from '../../LocationRecord';
import { getLocationNameLabel, type LocationMode } from '../../locationTypeOptions';
import { useAddEditWizardContext } from '../../wizard/AddEditWizardContext';
import { MapPreview } from '../MapPreview';
import { Section } from '../Section';

interface Props {
  location: LocationModel;
  locationType: LocationMode;
}

const toPoint = ({
  longitude,
  latitude,
}: Pick<LocationRecord, 'longitude' | 'latitude'>): Point | undefined =>
  longitude && latitude ? { type: 'Point', coordinates: [longitude, latitude] } : undefined;

/** The point that was chosen in this edit, else the stored one. */
function usePoint(location: LocationModel) {
  const { longitude, latitude } = useAddEditWizardContext().formValues;
  return useMemo(
    () =>
      toPoint({ longitude, latitude }) ??
      location.coordinates ??
      // A place that still waits for a connection has nothing else.
      toPoint(location as LocationRecord),
    [longitude, latitude, location],
  );
}

export function FormSectionNameAndLocation({ location, locationType }: Props) {
  const navigation = useSafeNavigation();
  const { defaultSettings, geoJson } = useCampgroundMap(usePoint(location));
  const choosePoint = () =>
    navigation.navigate('AddEditLocation', {
      screen: 'SelectLocation',
      params: { mode: locationType, edit: true, location },
    });
  return (
    <Section header="Name & Location">
      <FieldColumn>
        <FormInput
          id="name"
          label={getLocationNameLabel(locationType)}
          autoCapitalize="words"
          nextInput="email"
        />
        <View.Column>
          <Text.FormLabel marginBottom="small">Location</Text.FormLabel>
          <MapPreview defaultSettings={defaultSettings} geoJson={geoJson} onMapPress={choosePoint} />
        </View.Column>
      </FieldColumn>
    </Section>
  );
}
