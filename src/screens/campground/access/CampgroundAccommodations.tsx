export function CampgroundAccommodations() {
  return null;
}
