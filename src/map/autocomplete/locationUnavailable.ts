/**
 * Prompt for a near me pick whose position cannot be found.
 */
export const locationUnavailable = {
  title: 'Location Unavailable',
  description: 'We were unable to pinpoint your location at this time',
  rightButtonConfig: { label: 'Got it' },
};
