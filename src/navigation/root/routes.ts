import { lazyComponent } from '@/components/lazyComponent';
import { marketingRoutes } from '@/marketing/routes';
import { locationRoutes } from '@/screens/add-edit-location/routes';
import { alertRoutes } from '@/screens/alerts/routes';
import { authRoutes } from '@/screens/auth/routes';
import { campgroundRoutes } from '@/screens/campground/routes';
import { developerRoutes } from '@/screens/developer/routes';
import { fieldReportRoutes } from '@/screens/field-report/routes';
import { helpRoutes } from '@/screens/help/routes';
import { listRoutes } from '@/screens/lists/routes';
import { magazineRoutes } from '@/screens/magazine/routes';
import { marketingPageRoutes } from '@/screens/marketing/routes';
import { meRoutes } from '@/screens/me/routes';
import { offlineRoutes } from '@/screens/offline/routes';
import { profileRoutes } from '@/screens/profile/routes';
import { reservationRoutes } from '@/screens/reservation/routes';
import { reviewRoutes } from '@/screens/review/routes';
import { searchRoutes } from '@/screens/search/routes';
import { tripRoutes } from '@/screens/trips/routes';
import { defineRoutes, registerRoutes } from '../routes';
import { Native } from './Native';
import { AppBottomTabs } from './tabs/AppBottomTabs';

const ownRoutes = defineRoutes({
  Root: { title: 'Search', component: AppBottomTabs },
  NativeStack: { title: '', component: Native },
  Select: {
    title: 'Select',
    component: lazyComponent(() => import('./select/SelectStack'), 'SelectStack'),
    modal: { component: lazyComponent(() => import('./select/SelectScreen'), 'SelectScreen') },
  },
});

registerRoutes(
  ownRoutes,
  alertRoutes,
  authRoutes,
  campgroundRoutes,
  developerRoutes,
  fieldReportRoutes,
  helpRoutes,
  listRoutes,
  locationRoutes,
  magazineRoutes,
  marketingPageRoutes,
  marketingRoutes,
  meRoutes,
  offlineRoutes,
  profileRoutes,
  reservationRoutes,
  reviewRoutes,
  searchRoutes,
  tripRoutes,
);
