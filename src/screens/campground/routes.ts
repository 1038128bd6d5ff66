import type { Point } from 'geojson';
import { lazyComponent } from '@/components/lazyComponent';
import { defineRoutes, noHeader } from '@/navigation/routes';

export interface CampgroundPageParams {
  campgroundId: string | number;
  locationType?: string;
  /** The place has photos or videos, as far as the caller knows. */
  hasMedia?: boolean;
  fromSearch?: boolean;
  tripAction?: string;
  /** The name in a link whose place could not be looked up. */
  campgroundSlug?: string;
}

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MainCampgroundDetails: CampgroundPageParams;
    CampgroundDetails: CampgroundPageParams;
    MapFullScreen: { coordinates?: Point; headerTitle?: string };
    OrvoDiscounts: object;
    Features: object;
    AllMedia: {
      campgroundId?: string;
      userId?: string;
      type?: 'campgrounds' | 'users';
      mediaCount?: number;
      locationType?: string;
    };
  }
}

const CampgroundDetailsStack = lazyComponent(
  () => import('./details/CampgroundDetailsStack'),
  'CampgroundDetailsStack',
);

export const campgroundRoutes = defineRoutes({
  MainCampgroundDetails: {
    title: 'Campground',
    component: CampgroundDetailsStack,
    options: { animationTypeForReplace: 'push' },
    opensAnew: true,
    link: {
      initialRouteName: 'CampgroundDetails',
      screens: {
        CampgroundDetails: 'camping/:campgroundId',
        AllMedia: { path: 'camping/:campgroundId/gallery', exact: true },
        AllReviews: { path: 'camping/:campgroundId/review', exact: true },
        MediaViewer: { path: 'camping/:campgroundId/gallery/:activeMediaItemId', exact: true },
        Review: { path: 'camping/:campgroundId/review/:reviewId', exact: true },
      },
    },
  },
  CampgroundDetails: {
    title: 'Campground',
    component: CampgroundDetailsStack,
    options: noHeader,
    opensAnew: true,
    modal: {
      options: {
        ...noHeader,
        animationTypeForReplace: 'push',
        animation: 'slide_from_right',
      },
    },
  },
  MapFullScreen: {
    title: 'Map',
    component: lazyComponent(() => import('./location/MapFullScreenStack'), 'MapFullScreenStack'),
    options: { presentation: 'fullScreenModal' },
  },
  OrvoDiscounts: {
    title: 'Discounts',
    component: lazyComponent(() => import('./discounts/OrvoDiscountsStack'), 'OrvoDiscountsStack'),
    link: { screens: { OrvoDiscounts: { path: 'orvo/discounts', exact: true } } },
  },
  AllMedia: {
    title: 'Photos and Videos',
    component: lazyComponent(() => import('./media/AllMediaScreen'), 'AllMediaScreen'),
  },
  Features: {
    title: 'Features',
    component: lazyComponent(() => import('./features/FeaturesScreen'), 'FeaturesScreen'),
  },
});
