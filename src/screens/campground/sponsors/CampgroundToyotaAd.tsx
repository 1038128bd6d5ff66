export function CampgroundToyotaAd() {
  return null;
}
