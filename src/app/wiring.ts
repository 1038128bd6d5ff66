import { registerSessionHandlers } from '@/actions/handlers';
import { uploadMediaPendingUpload } from '@/actions/uploads/uploadMediaPendingUpload';
import { commitModelsPendingSave } from '@/actions/writeQueue/commitModelsPendingSave';
import { updateQuarvelBaseUrls } from '@/api/clients';
import { colorParser } from '@/components/theme';
import { clearSearchTabConfig } from '@/map/searchConfigSlice';
import { NavigationService } from '@/navigation/NavigationService';
import { initializeOrvo, loadCampgroundsForPendingModels } from '@/offline/initializeOrvo';
import { installMiddlewares } from '@/services/analytics/installMiddlewares';
import { connectThemeColors } from '@/services/urls';
import { registerApiUrlListener, registerReconnectWork } from '@/store/hooks';

const resetNavigationToMe = () =>
  NavigationService.navigateAndReset({
    index: 0,
    routes: [{ name: 'Root', state: { routes: [{ name: 'Me' }] } }],
  });

/** Hands the lower layers what they set off in the layers above them. */
export function wireUp() {
  installMiddlewares();
  connectThemeColors(colorParser);
  registerApiUrlListener(updateQuarvelBaseUrls);
  registerReconnectWork({ commitModelsPendingSave, uploadMediaPendingUpload });
  registerSessionHandlers({
    initializeOrvo,
    loadCampgroundsForPendingModels,
    clearSearchTabConfig,
    resetNavigationToMe,
    navigate: (routeName) => NavigationService.navigate(routeName),
  });
}
