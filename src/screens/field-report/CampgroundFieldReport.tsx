/** Cell service as campers have measured it at this place. */
export function CampgroundFieldReport() {
  return null;
}
