/** Trips and saved lists. */
export function TripsScreenStack() {
  return null;
}
