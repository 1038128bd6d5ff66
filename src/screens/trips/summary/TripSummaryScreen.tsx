/** The displayed trip on its map. */
export function TripSummaryScreen() {
  return null;
}
