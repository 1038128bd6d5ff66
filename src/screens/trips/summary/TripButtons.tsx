/** The round buttons over the trip's map. */
export function TripButtons() {
  return null;
}
