/** All trips of the user. */
export function TripsListScreen() {
  return null;
}
