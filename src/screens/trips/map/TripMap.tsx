/** Route, stops, fuel stations and found places. */
export function TripMap() {
  return null;
}
