/** A note to a stop. */
export function EditWaypointNote() {
  return null;
}
