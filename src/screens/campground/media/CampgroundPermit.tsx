export function CampgroundPermit() {
  return null;
}
