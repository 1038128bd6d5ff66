/** Covers the trip while a change is being saved. */
export function UpdatingOverlay() {
  return null;
}
