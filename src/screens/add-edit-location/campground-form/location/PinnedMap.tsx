import { ScaledStyleSheet } from '@/components';
import { useFormValue } from '@/components/form/useForm';
import { useMapState } from '@/map/contexts/SearchMapContext';
import { CampgroundMap } from '@/screens/campground/location/CampgroundMap';

/** The point of the new campground on a strip of map. */
export function PinnedMap({ onPress }: { onPress(): void }) {
  const longitude = useFormValue('longitude') as number;
  const latitude = useFormValue('latitude') as number;
  const { zoomLevel } = useMapState();
  return (
    <CampgroundMap
      // A map moves only when told to: another point opens another one.
      key={`${longitude},${latitude}`}
      coords={{ type: 'Point', coordinates: [longitude, latitude] }}
      mapProps={{ zoomLevel }}
      onPress={onPress}
      containerStyle={styles.strip}
    />
  );
}

const styles = ScaledStyleSheet.create({
  strip: {
    height: '96@ms',
    marginTop: '@medium',
    marginBottom: '@base',
    marginHorizontal: '@mediumLarge',
    paddingBottom: 0,
  },
});
