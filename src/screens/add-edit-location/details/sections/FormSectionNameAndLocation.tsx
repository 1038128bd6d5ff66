import { Text, View } from '@/components';
import { FormInput } from '@/components/form';
import { FieldColumn } from '@/components/form/FieldColumn';
import { getPoint } from '@/map/geo/positions';
import { useCampgroundMap } from '@/map/search/useCampgroundMap';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { LocationModel } from '../../LocationRecord';
import { getLocationNameLabel, type LocationMode } from '../../locationTypeOptions';
import { useAddEditWizardContext } from '../../wizard/AddEditWizardContext';
import { MapPreview } from '../MapPreview';
import { Section } from '../Section';

interface Props {
  location: LocationModel;
  locationType: LocationMode;
}

export function FormSectionNameAndLocation({ location, locationType }: Props) {
  const navigation = useSafeNavigation();
  const { formValues } = useAddEditWizardContext();
  // The point that was chosen in this edit, else the stored one.
  const { defaultSettings, geoJson } = useCampgroundMap(getPoint(formValues) ?? getPoint(location));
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
