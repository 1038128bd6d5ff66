/*
 * Registers the developer screens: each entry pairs a route name with a title and, except for
 * EmptyScreen, a component that is imported on demand. The same names are added to the shared
 * RouteParams type. Some entries also take the ownHeader options, which leave the header to the
 * screen.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { lazyComponent } from '@/components/lazyComponent';
import { defineRoutes } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  // Merges into the interface of the other module, so a new route needs a line here as well as an
  // entry in developerRoutes.
  interface RouteParams {
    DevOverrides: object;
    DeveloperTools: object;
    MarketingPageTesting: object;
    SentryDevActions: object;
    ComponentGallery: object;
    FormGallery: object;
    ListGallery: object;
    PlatformLog: object;
    EmptyScreen: object;
  }
}

/** Keeps the library's own header from showing until the screen has set its own. */
const ownHeader: NativeStackNavigationOptions = {
  headerShown: true,
  headerTransparent: true,
  // An empty header that still counts as shown; with headerShown false, one set later by the
  // screen would stay hidden too.
  header: () => null,
};

/**
 * Each import sits inside a function, so building this table loads no screen. The string beside it
 * repeats the export's name and has to follow when that changes.
 */
export const developerRoutes = defineRoutes({
  DevOverrides: {
    title: 'Developer Tools',
    component: lazyComponent(() => import('./DevOverrides'), 'DevOverrides'),
  },
  DeveloperTools: {
    title: 'Developer Tools',
    component: lazyComponent(() => import('./DeveloperToolsScreen'), 'DeveloperToolsScreen'),
    options: ownHeader,
  },
  MarketingPageTesting: {
    title: 'Marketing Pages',
    component: lazyComponent(() => import('./MarketingPageTestingScreen'), 'MarketingPageTestingScreen'),
  },
  SentryDevActions: {
    title: 'Crash Reports',
    component: lazyComponent(() => import('./SentryDevActionsScreen'), 'SentryDevActionsScreen'),
  },
  ComponentGallery: {
    title: 'Component Gallery',
    component: lazyComponent(() => import('./ComponentGalleryScreen'), 'ComponentGalleryScreen'),
    options: ownHeader,
  },
  FormGallery: {
    title: 'Form Fields',
    component: lazyComponent(() => import('./gallery/FormGalleryScreen'), 'FormGalleryScreen'),
    options: ownHeader,
  },
  ListGallery: {
    title: 'Fetched Lists',
    component: lazyComponent(() => import('./gallery/ListGalleryScreen'), 'ListGalleryScreen'),
    options: ownHeader,
  },
  PlatformLog: {
    title: 'Outside Services Log',
    component: lazyComponent(() => import('./PlatformLogScreen'), 'PlatformLogScreen'),
    options: ownHeader,
  },
  // What every other screen's opening is measured against.
  EmptyScreen: { title: 'Empty Screen' },
});
