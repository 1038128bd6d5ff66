/** Greets a new trip with recommended stops. */
export function TripTaDah(_props: { trip: object; waypoints: object[]; dismiss: () => void }) {
  return null;
}
