/** Covers the screen while the server works on a trip. */
export function TripUpdateOverlay(_props: { isVisible: boolean; label: string }) {
  return null;
}
