/** Stops in an order that can be dragged. */
export function TripOrganizeStopsScreen() {
  return null;
}
