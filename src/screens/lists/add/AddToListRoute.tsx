import { useRouteParams } from '@/navigation/useRouteParams';
import { useAuthProtectedRoute } from '@/screens/auth/gates/useAuthProtectedRoute';
import { isIos } from '@/utils/platform';
import { AddToListScreen } from './AddToListScreen';

export function AddToListRoute() {
  const { referralScreen } = useRouteParams<'AddToList'>();
  return useAuthProtectedRoute(<AddToListScreen />, {
    screenMode: isIos ? 'modal' : 'screen',
    setHeader: true,
    referralScreen,
  });
}
