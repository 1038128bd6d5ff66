/** Has the browser keep the app's own files, so that it also starts without a connection. */
export function registerServiceWorker() {
  // The development server's files have no lasting names. Some private windows have no workers.
  if (__DEV__ || !navigator.serviceWorker) return;
  // The app runs without it just as well; the next start tries again.
  navigator.serviceWorker.register('/serviceWorker.js').catch(() => undefined);
}
