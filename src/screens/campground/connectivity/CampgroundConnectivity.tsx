export function CampgroundConnectivity() {
  return null;
}
