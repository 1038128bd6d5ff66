/** Which stops stay when the others are recommended anew. */
export function TripRebuildStopsScreen() {
  return null;
}
