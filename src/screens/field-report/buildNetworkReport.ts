import { selectGeolocation } from '@/map/geolocation/geolocationSlice';
import type { Draft } from '@/store/models/drafts';
import { makeSelectCampground } from '@/store/models/selectors';
import { selectCellularDetails, selectHasWifi } from '@/store/network/networkSelectors';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { RootState } from '@/store/types';

interface Measurement {
  campgroundId: string;
  computedSpeed: number;
}

/** What iPhones call every carrier since iOS 16.4. */
const UNNAMED = '--';

const toText = (value: unknown) =>
  typeof value === 'string' && value && value !== UNNAMED ? value : undefined;

/** The phone's connection at a campground. Without a fix the report stands at the campground's own position. */
export function buildNetworkReport(
  state: RootState,
  { campgroundId, computedSpeed }: Measurement,
): Draft<'networkReports'> {
  const { coords } = selectGeolocation(state).position;
  const campground = makeSelectCampground(campgroundId)(state);
  const connection = selectCellularDetails(state);
  return {
    type: 'networkReports',
    wifiStatus: selectHasWifi(state),
    cellGeneration: toText(connection?.cellularGeneration) ?? null,
    cellNetwork: toText(connection?.carrier),
    latitude: coords.latitude || campground?.latitude,
    longitude: coords.longitude || campground?.longitude,
    computedSpeed,
    authorId: selectCurrentUserId(state) ?? undefined,
    campgroundId,
  };
}
