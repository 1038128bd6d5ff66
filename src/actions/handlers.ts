import type { AppAction, AppThunk } from '@/store/types';

type Command = () => AppThunk<unknown> | AppAction;

/** What the session starts or clears in the features above it. Handed in by the app at start-up. */
export interface SessionHandlers {
  loadSearchConfig: Command;
  getRecommendedCampgrounds: Command;
  getBookableCampgrounds: Command;
  getPublicCampgrounds: Command;
  initializeOrvo: Command;
  loadCampgroundsForPendingModels: Command;
  /** Ends a running download, empties the image cache, deletes map areas and the offline database. */
  clearOfflineData: Command;
  /** After a sign-out in another tab. */
  releaseOfflineData: Command;
  clearSearchTabConfig: Command;
  clearAvailabilityScans: Command;
  /** After the deletion of the account. */
  forgetUnfinished: Command;
  /** Shows the Me tab with everything else closed. */
  resetNavigationToMe: () => void;
  navigate: (routeName: string) => void;
}

let registered: Partial<SessionHandlers> = {};

export function registerSessionHandlers(handlers: Partial<SessionHandlers>) {
  registered = { ...registered, ...handlers };
}

/** Starts what a feature registered, without waiting for it. Its failures are its own. */
export function startHandler(
  name: Exclude<keyof SessionHandlers, 'resetNavigationToMe' | 'navigate'>,
): AppThunk {
  return (dispatch) => {
    const command = registered[name]?.();
    if (command) Promise.resolve(dispatch(command as AppAction)).catch(() => undefined);
  };
}

export const resetNavigationToMe = () => registered.resetNavigationToMe?.();
export const navigate = (routeName: string) => registered.navigate?.(routeName);
