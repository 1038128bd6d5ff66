/** At the first screen: the address of what failed would only fail again. */
export function restartApp(): void {
  window.location.replace('/');
}
