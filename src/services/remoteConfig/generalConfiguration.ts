import { marketingImageFolder } from '@/utils/photoHost';

const marketingImages = (...names: string[]) => names.map((name) => `${marketingImageFolder}${name}.png`);

const breadcrumbs = {
  blanket_app_click: { category: 'user_interaction', level: 'info' },
  blanket_app_screen_view: { category: 'navigation', type: 'navigation', level: 'info' },
  location_permission_shown: { category: 'permissions', level: 'info' },
  location_permission_granted: { category: 'permissions', level: 'info' },
  location_permission_denied: { category: 'permissions', level: 'info' },
  app_navigation_click_event: { category: 'navigation', level: 'info' },
};

/** What the app does until a fetched configuration says otherwise. */
export const generalConfiguration = {
  freeCampingFilterVariant: { freeCampingFilterVariant: false },
  aggressivePageGating: { campgroundLoginGate: false },
  showSimplifiedOrvoBenefitPage: { showSimplifiedOrvoBenefitPage: false },
  tMobileConnectivitySponsorship: {
    hideWhenNoData: false,
    hideWhenNoConnectivity: false,
    hideWhenLowerQuality: false,
  },
  appDefaults: { minBookings: '4.0.8', mapboxTileCountLimit: 10_000, minDatabaseVersion: 1.6 },
  breadcrumbKeys: { include: [breadcrumbs] },
  welcomePageShowDates: { showDates: true },
  preloadedImages: {
    adImages: marketingImages('skylark_mobile_satellite'),
    marketingPages: {
      welcomeScreen1: {
        headerImage: marketingImages('the_quarvel_logo', 'camping_starts_here'),
        icons: marketingImages('icon_search', 'icon_reviews', 'icon_trips'),
      },
      welcomeScreen2: {
        headerImage: marketingImages('the_quarvel_logo', 'orvo_welcome'),
        icons: marketingImages('icon_search', 'icon_reviews', 'icon_trips'),
      },
      welcomeScreen3: {
        headerImage: marketingImages('the_quarvel_logo', 'orvo_tour'),
        icons: marketingImages('icon_search', 'icon_trips', 'icon_offline'),
      },
      welcomeScreenDiscounts: marketingImages(
        'the_quarvel_logo',
        'standard_discount',
        'premium_discount',
        'ORVOTIP_Discounts',
      ),
      welcomeScreenOrvoMapDownloads: marketingImages(
        'the_quarvel_logo',
        'orvo_welcome_map_downloads',
        'ORVOTIP_MapLayers',
        'ORVOTIP_TripPlanner',
      ),
    },
  },
  adsBetweenReviewsConfig: {},
  adsBetweenSearchResultsConfig: {},
};
