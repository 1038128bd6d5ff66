/** Set by signing in and out; the Search tab reads it to reload its pins and clears it. */
export const shouldRefreshMapPinsOnSessionChanged = { current: false };

/** Lets a closing screen, sheet or keyboard finish before the next navigation step. */
export function navigateNext(callback: () => void, delay = 350): void {
  setTimeout(callback, delay);
}
