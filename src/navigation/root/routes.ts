import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isProduction } from '@/store/devOverrides/devOverridesSlice';

/** What a route shows before its own screen exists: a title and a way back. */
export interface RouteDefinition {
  name: string;
  title: string;
  options?: NativeStackNavigationOptions;
}

const pushOnReplace: NativeStackNavigationOptions = { animationTypeForReplace: 'push' };
const fullScreen: NativeStackNavigationOptions = { presentation: 'fullScreenModal' };
const noHeader: NativeStackNavigationOptions = { headerShown: false };

/** Keeps the library's own header from showing until the screen has set its own. */
const ownHeader: NativeStackNavigationOptions = {
  headerShown: true,
  headerTransparent: true,
  header: () => null,
};

const developerRoutes: RouteDefinition[] = [
  { name: 'MarketingPageTesting', title: 'Marketing Pages' },
  { name: 'SentryDevActions', title: 'Crash Reports' },
  { name: 'ComponentGallery', title: 'Component Gallery', options: ownHeader },
  { name: 'FormGallery', title: 'Form Fields', options: ownHeader },
  { name: 'PlatformLog', title: 'Outside Services Log', options: ownHeader },
];

/** The root stack in its order. */
export const rootRoutes: RouteDefinition[] = [
  { name: 'Root', title: 'Search' },
  { name: 'TripWizard', title: 'Plan a Trip' },
  { name: 'Marketing', title: 'The Quarvel' },
  { name: 'MagazineView', title: 'Magazine' },
  { name: 'ReservationWizard', title: 'Reservation' },
  { name: 'DevOverrides', title: 'Developer Tools' },
  { name: 'AuthActions', title: 'Sign In' },
  { name: 'EditReview', title: 'Write a Review', options: pushOnReplace },
  { name: 'ChangePassword', title: 'Change Password' },
  { name: 'ResetPassword', title: 'Reset Password' },
  { name: 'SelectDateRange', title: 'Select Dates' },
  { name: 'NativeStack', title: '' },
  { name: 'Contests', title: 'Contests' },
  { name: 'CampgroundForm', title: 'Add a Campground' },
  { name: 'OfflineAreaSelection', title: 'Offline Maps' },
  { name: 'EditProfile', title: 'Edit Profile' },
  { name: 'MapFullScreen', title: 'Map', options: fullScreen },
  { name: 'Feedback', title: 'Feedback', options: fullScreen },
  { name: 'OrvoDiscounts', title: 'Discounts' },
  { name: 'Select', title: 'Select' },
  { name: 'EditCampground', title: 'Edit Campground' },
  { name: 'Join', title: 'Join' },
  { name: 'SignIn', title: 'Sign In' },
  { name: 'TripSettings', title: 'Trip Settings' },
  { name: 'AddEditLocation', title: 'Add a Location' },
  ...(isProduction() ? [] : developerRoutes),
  { name: 'InterstitialAd', title: 'Sponsor' },
  { name: 'MainCampgroundDetails', title: 'Campground', options: pushOnReplace },
];

/** The modal stack in its order. */
export const modalRoutes: RouteDefinition[] = [
  { name: 'AddToList', title: 'Save to List' },
  { name: 'AddCustomStop', title: 'Add a Stop' },
  { name: 'EditList', title: 'Edit List', options: noHeader },
  { name: 'DropPin', title: 'Drop a Pin' },
  { name: 'Marketing', title: 'The Quarvel', options: noHeader },
  { name: 'EditListNote', title: 'Edit Note', options: noHeader },
  { name: 'Report', title: 'Report' },
  { name: 'SearchFilters', title: 'Filters' },
  { name: 'Select', title: 'Select' },
  {
    name: 'CampgroundDetails',
    title: 'Campground',
    options: {
      ...noHeader,
      ...pushOnReplace,
      animation: 'slide_from_right',
      presentation: 'formSheet',
    },
  },
  { name: 'EditCampground', title: 'Edit Campground', options: noHeader },
  { name: 'Profile', title: 'Profile', options: noHeader },
  { name: 'SignIn', title: 'Sign In', options: noHeader },
  { name: 'Join', title: 'Join', options: noHeader },
  { name: 'AuthActions', title: 'Sign In', options: noHeader },
  { name: 'FieldReport', title: 'Field Report', options: { ...noHeader, ...fullScreen } },
  { name: 'TripOrganizeStops', title: 'Organize Stops' },
  { name: 'EditWaypointNote', title: 'Edit Note', options: noHeader },
  { name: 'TripRebuildStops', title: 'Rebuild Stops' },
  { name: 'AutocompleteScreen', title: 'Search' },
  { name: 'QuarvelAlerts', title: 'Scanner', options: noHeader },
  { name: 'AddEditLocation', title: 'Add a Location', options: { headerShown: true } },
  { name: 'InterstitialAd', title: 'Sponsor', options: noHeader },
];
