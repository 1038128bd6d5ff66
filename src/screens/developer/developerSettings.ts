/** Hosts that a test build can be pointed at. */
export const environmentHosts = [
  'staging.quarvel.example',
  'dev1.quarvel.example',
  'dev2.quarvel.example',
  'www.quarvel.example',
  'dev3.quarvel.example',
];

/** Places of the backend's catalogue on which field reports can be tried. */
export const testPlaces = [
  { id: '60531', label: 'DEV Only Field Report Flow (Test Place 1)' },
  { id: '64555', label: 'DEV Only Field Report Flow (Test Place 2)' },
  { id: '18274', label: 'DEV Field Report Flow (Test Place 3)' },
];

/** Answers each path with the status of that number. */
export const statusTestService = 'https://httpstat.us';

export const missingAdsPage = 'https://support.google.com/admob/answer/9469204';
