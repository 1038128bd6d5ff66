/** Name and kind of a custom stop. */
export function AddCustomStop() {
  return null;
}
