import { useNavigationState, useRoute } from '@react-navigation/native';

interface GivenParams {
  userId?: string;
  screen?: string;
  params?: { userId?: string };
}

type OpenRoute = { name: string; params?: object };

/** The own lists open without a profile around them: their `userId` is for themselves. */
const isListScreen = (name?: string) => name === 'List' || name === 'Lists';

/** Whom the stack is about. A link that starts the app tells it to the screens inside alone. */
export function useProfileId(): string {
  const { key, params = {} } = useRoute();
  const { userId, screen, params: nested } = params as GivenParams;
  const inside = useNavigationState((state) =>
    (state.routes.find((route) => route.key === key)?.state?.routes as OpenRoute[] | undefined)?.find(
      (route) => !isListScreen(route.name) && 'userId' in (route.params ?? {}),
    ),
  );
  const given = userId ?? (isListScreen(screen) ? undefined : nested?.userId);
  return String(given ?? (inside?.params as GivenParams | undefined)?.userId ?? '');
}
