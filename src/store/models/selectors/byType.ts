import type { RootState } from '@/store/types';
import { selectDisplayedModels } from '../modelsSelectors';
import type { Resources } from '../resources';

const selectType =
  <Type extends keyof Resources>(type: Type) =>
  (state: RootState) =>
    selectDisplayedModels(state)[type] as Record<string, Resources[Type]> | undefined;

export const selectUsers = selectType('users');
/** Stored under the id of its user. */
export const selectUserLevelInfo = selectType('userLevelInfo');
export const selectUserLevelInfos = selectUserLevelInfo;
export const selectBadges = selectType('badges');
export const selectSubscriptions = selectType('subscriptions');
export const selectCampgrounds = selectType('campgrounds');
export const selectWaterStations = selectType('waterStations');
export const selectDumpStations = selectType('dumpStations');
export const selectTrips = selectType('trips');
export const preselectWaypoints = selectType('waypoints');
export const selectVehicles = selectType('vehicles');
export const selectPlaces = selectType('places');
export const selectFuelStations = selectType('fuelStations');
export const selectOperators = selectType('operators');
export const selectAdministrativeAreas = selectType('administrativeAreas');
export const selectAlerts = selectType('alerts');
export const selectPermits = selectType('permits');
export const selectCollections = selectType('collections');
export const selectContests = selectType('contests');
export const selectSponsors = selectType('sponsors');
export const selectPrizes = selectType('prizes');
export const selectLeaderboards = selectType('leaderboards');
export const selectDrivingLinks = selectType('drivingLinks');
export const selectCampgroundAmenitiesQuestions = selectType('campgroundAmenitiesQuestions');
export const selectCampgroundNetworkConnectivities = selectType('campgroundNetworkConnectivities');
export const selectReservations = selectType('reservations');
export const selectReservationItems = selectType('reservationItems');
export const selectBrandDiscounts = selectType('brandDiscounts');
export const selectInstagramPosts = selectType('instagramPosts');
export const selectForumTopics = selectType('forumTopics');
export const selectNetworkReports = selectType('networkReports');
export const selectOfflineDbLinks = selectType('offlineDbLinks');

// Read only through the joins in joined.ts.
export const preselectMediaItems = selectType('mediaItems');
export const preselectReviews = selectType('reviews');
export const preselectLists = selectType('lists');
export const preselectListItems = selectType('listItems');
