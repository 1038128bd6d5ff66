/** Change the trip's places, limits and vehicle. */
export function TripSettings() {
  return null;
}
