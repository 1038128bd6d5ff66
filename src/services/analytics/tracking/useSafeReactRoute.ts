import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { TrackedRoute } from './routeParams';

/** The screen's route, or nothing outside a navigator, where the library's own hook fails. */
export const useSafeReactRoute = (): TrackedRoute | undefined => useContext(NavigationRouteContext);
