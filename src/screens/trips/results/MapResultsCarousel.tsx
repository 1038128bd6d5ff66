/** The card of what is selected on the trip's map. */
export function MapResultsCarousel(_props: {
  searchResults: unknown[];
  snapPoints: number[];
  viewportHeight: number;
  bottomOffset: number;
  bottomSheetAnimation: unknown;
}) {
  return null;
}
