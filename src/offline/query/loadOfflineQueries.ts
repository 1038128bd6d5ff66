/** Not in the first bundle: most visits never need it. Browsers must have fetched it before the connection is lost. */
export const loadOfflineQueries = () => import('./offlineQueries');
