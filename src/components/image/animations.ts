/** The app's Lottie documents by name, each loaded when it is first played. */
export const animations = {
  /** Celebrates joining, over the whole screen, once. */
  joined: () => import('../../../assets/animations/joined.json'),
  /** Runs in a loop while a trip is being built. */
  tripBuilding: () => import('../../../assets/animations/trip_building.json'),
  /** Runs in a loop during the speed test of a field report. */
  fieldReportTest: () => import('../../../assets/animations/field_report_test.json'),
  /** Thanks for a field report, once. */
  fieldReportThanks: () => import('../../../assets/animations/field_report_thanks.json'),
} as const;
