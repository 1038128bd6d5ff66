import { EventedTouchableOpacity, Icon, type IconKey, Image, ScaledStyleSheet } from '@/components';
import { statesById } from '@/utils/usStates';
import type { AutocompleteResult } from '../search/types';
import { RowLayout, ThumbnailBox } from './RowLayout';
import { StateFace } from './StateFace';
import { isNearMe, type PickedPlace } from './types';

const placeIcons: Record<string, IconKey | undefined> = {
  admin_area: 'tree',
  city: 'locationPin',
  address: 'locationPin',
};

const isState = ({ type, placeType }: AutocompleteResult) => type === 'place' && placeType === 'state';

function getIcon(result: PickedPlace): IconKey | undefined {
  if (isNearMe(result)) return 'locationArrow';
  if (result.type === 'place') return placeIcons[result.placeType ?? ''];
  return result.type === 'campground' ? 'trip' : undefined;
}

function Thumbnail({ result }: { result: PickedPlace }) {
  if (!isNearMe(result) && isState(result)) {
    return (
      <ThumbnailBox>
        <StateFace>{statesById[result.region ?? '']?.stateFaceKey}</StateFace>
      </ThumbnailBox>
    );
  }
  if (!isNearMe(result) && result.type === 'campground' && result.photoUrl) {
    return <Image uri={result.photoUrl} resizeMode="cover" style={styles.photo} />;
  }
  const icon = getIcon(result);
  return <ThumbnailBox>{icon && <Icon icon={icon} size={20} />}</ThumbnailBox>;
}

interface Props {
  result: PickedPlace;
  isReported: boolean;
  onResultSelected(result: PickedPlace): void;
}

/** A place to pick, or the user's own position. */
export function AutoCompleteRow({ result, isReported, onResultSelected }: Props) {
  const place = isNearMe(result) ? undefined : result;
  const { name, region } = place ?? { name: result.type, region: result.type };
  return (
    <EventedTouchableOpacity
      eventID={isReported ? 'select_autocomplete' : undefined}
      eventData={{ text: 'user_typed_text', name, region, type: result.type }}
      onPress={() => onResultSelected(result)}
    >
      <RowLayout
        thumbnail={<Thumbnail result={result} />}
        title={place ? name : 'Current Location'}
        subtitle={place && !isState(place) ? place.regionName : undefined}
      />
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  photo: { width: '48@s', height: '48@s', borderRadius: '@borderRadiusMedium' },
});
