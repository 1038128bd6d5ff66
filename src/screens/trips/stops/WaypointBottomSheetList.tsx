/** The trip's stops in their order. */
export function WaypointBottomSheetList() {
  return null;
}
