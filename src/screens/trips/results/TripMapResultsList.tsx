/** The sheet with stops or search results, and the cards above it. */
export function TripMapResultsList(_props: { viewportHeight: number }) {
  return null;
}
