/** The app's Lottie documents by name. */
export const animations = {
  /** Celebrates joining, over the whole screen, once. */
  joined: require('../../../assets/animations/joined.json'),
  /** Runs in a loop while a trip is being built. */
  tripBuilding: require('../../../assets/animations/trip_building.json'),
  /** Runs in a loop during the speed test of a field report. */
  fieldReportTest: require('../../../assets/animations/field_report_test.json'),
  /** Thanks for a field report, once. */
  fieldReportThanks: require('../../../assets/animations/field_report_thanks.json'),
} as const;
