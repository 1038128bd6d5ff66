export function CampgroundReviews() {
  return null;
}
