export function StateParkQuarvelAlertsCallout() {
  return null;
}
