import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { NavigationService } from './NavigationService';

type Target = string | { name: string; params?: object };

/** What every caller can rely on, whether it stands inside a screen or not. */
export interface SafeNavigation {
  navigate(target: Target, params?: object): void;
  push(target: Target, params?: object): void;
  replace(target: Target, params?: object): void;
  goBack(): void;
  reset(state: Parameters<typeof NavigationService.navigateAndReset>[0]): void;
  dispatch(action: Parameters<typeof NavigationService.dispatch>[0]): void;
  getCurrentRoute(): ReturnType<typeof NavigationService.getCurrentRoute>;
  getParent(): unknown;
  setParams(params: object): void;
  addListener(event: string, callback: (...args: never[]) => void): () => void;
  removeListener(event: string, callback: (...args: never[]) => void): void;
  canGoBack(): boolean;
  isFocused(): boolean;
}

function guarded<Args extends unknown[], Result>(operation: string, run: (...args: Args) => Result) {
  return (...args: Args) => {
    try {
      return run(...args);
    } catch (error) {
      AnalyticsService.exception(`useSafenavigation_fallback_navigation_${operation}_failed`, error);
    }
  };
}

function toTarget(run: (name: string, params?: object) => void) {
  return guarded('navigate', (target: Target, params?: object) => {
    if (typeof target === 'string') run(target, params);
    else if (typeof target?.name === 'string') run(target.name, target.params);
  });
}

/** Stands in for a screen's navigation object where there is none: in sheets, prompts and services' views. */
export function createStandByNavigation(service = NavigationService) {
  const addListener = guarded('addListener', (event: string, callback: (...args: never[]) => void) =>
    service.addListener(event, callback),
  );
  return {
    navigate: toTarget((name, params) => service.navigate(name, params)),
    push: toTarget((name, params) => service.push(name, params)),
    replace: toTarget((name, params) => service.replace(name, params)),
    goBack: guarded('goBack', () => service.goBack()),
    reset: guarded('navigateAndReset', (state: Parameters<typeof service.navigateAndReset>[0]) =>
      service.navigateAndReset(state),
    ),
    dispatch: guarded('dispatch', (action: Parameters<typeof service.dispatch>[0]) =>
      service.dispatch(action),
    ),
    getCurrentRoute: guarded('getCurrentRoute', () => service.getCurrentRoute()),
    getParent: guarded('getParent', () => service.getParent()),
    setParams: guarded('setParams', (params: object) => service.setParams(params)),
    addListener: (event: string, callback: (...args: never[]) => void) =>
      addListener(event, callback) ?? (() => {}),
    removeListener: guarded('removeListener', (event: string, callback: (...args: never[]) => void) =>
      service.removeListener(event, callback),
    ),
    canGoBack: guarded('canGoBack', () => service.canGoBack()),
    isFocused: guarded('isFocused', () => service.isFocused()),
  };
}

function useScreenNavigation() {
  try {
    // biome-ignore lint/correctness/useHookAtTopLevel: outside a navigator the hook throws before it uses any other.
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    navigation.isFocused();
    return navigation;
  } catch {
    return undefined;
  }
}

export function useSafeNavigation(): SafeNavigation {
  return (useScreenNavigation() ?? createStandByNavigation()) as SafeNavigation;
}

export function useSafeRoute() {
  try {
    // biome-ignore lint/correctness/useHookAtTopLevel: as above.
    return useRoute() ?? NavigationService.getCurrentRoute();
  } catch (error) {
    AnalyticsService.exception('useSafeRoute_getCurrentRoute_failed', error);
  }
}
