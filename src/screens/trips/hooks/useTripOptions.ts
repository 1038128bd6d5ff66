import { useOfflineGuardedCallback } from '@/components';
import { getBoundingBox } from '@/map/geo/bounds';
import type { LngLat } from '@/map/geo/types';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useShare } from '@/screens/campground/share/useShare';
import { useAppSelector } from '@/store/react';
import { decodeRoute } from '../helpers/decodeRoute';
import { selectDisplayedTrip, selectIsDisplayedTripCurrentUsers } from '../state/displayedTrip';
import type { MenuOption } from '../types';
import { useDeleteTripPrompt } from './useDeleteTripPrompt';
import { useExportPrompt } from './useExportPrompt';
import { useOptionsMenu } from './useOptionsMenu';

/** Gives the displayed trip's route as [longitude, latitude] pairs. Phones take a while over a long one. */
function useDecodedRoute(): () => LngLat[] {
  const route = useAppSelector(selectDisplayedTrip)?.route;
  return () => decodeRoute(route);
}

/** iOS drops a share sheet that opens while the menu is still closing. */
const SHARE_DELAY_MS = 250;

const needsConnection = { audience: { offlineUser: true }, showGenericOfflineNotice: true };

function useDownloadMaps() {
  const { navigate } = useSafeNavigation();
  const getRoute = useDecodedRoute();
  return useOfflineGuardedCallback(() => {
    const points = getRoute().map(([longitude, latitude]) => ({ longitude, latitude }));
    const params = points.length > 0 ? { initialBounds: getBoundingBox(points) } : {};
    navigate('OfflineAreaSelection', { screen: 'OfflineAreaSelection', params });
  }, needsConnection);
}

/** The menu of what can be done with the displayed trip. */
export function useTripOptions() {
  const { navigate } = useSafeNavigation();
  const trip = useAppSelector(selectDisplayedTrip);
  const isOwner = useAppSelector(selectIsDisplayedTripCurrentUsers);
  const { shareModel } = useShare();
  const downloadMaps = useDownloadMaps();
  const exportTrip = useExportPrompt();
  const deleteTrip = useDeleteTripPrompt();
  const rebuild = useOfflineGuardedCallback(
    () => navigate('NativeStack', { screen: 'TripRebuildStops' }),
    needsConnection,
  );
  const editSettings = useOfflineGuardedCallback(() => navigate('TripSettings'), needsConnection);
  const share = () => {
    // A share sheet that is closed without sharing may fail.
    if (trip) setTimeout(() => shareModel({ type: 'trips', trip }).catch(() => undefined), SHARE_DELAY_MS);
  };

  const options: (MenuOption & { isHidden?: boolean })[] = [
    {
      isHidden: !isOwner || !trip?.recommendStops,
      icon: 'refresh',
      title: 'Update My Trip',
      subtitle: 'Get recommendations on new segments of your route.',
      action: rebuild,
    },
    {
      isHidden: !isOwner,
      icon: 'settings',
      title: 'Edit Trip Settings',
      subtitle: 'Update vehicle information, adjust drive time, and other route customization.',
      action: editSettings,
    },
    {
      icon: 'download',
      title: 'Download Trip Maps',
      subtitle: 'Save the map details surrounding the campgrounds on this list for offline use.',
      action: downloadMaps,
    },
    {
      icon: 'share',
      title: isOwner ? 'Share My Trip' : 'Share This Trip',
      subtitle: 'Share your favorite trips with friends via link or social post.',
      action: share,
    },
    {
      icon: 'googleMaps',
      title: 'Export to Google Maps',
      subtitle: 'Only 11 stops can be exported. Please be advised.',
      action: exportTrip,
    },
    {
      isHidden: !isOwner,
      icon: 'trashCan',
      title: 'Delete this Trip',
      subtitle: 'This action cannot be undone.',
      action: deleteTrip,
    },
  ];
  return useOptionsMenu(
    'Trip Options',
    options.filter(({ isHidden }) => !isHidden),
  );
}
