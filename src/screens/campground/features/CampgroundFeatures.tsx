interface Props {
  navigateToEdit(): void;
}

export function CampgroundFeatures(_props: Props) {
  return null;
}
