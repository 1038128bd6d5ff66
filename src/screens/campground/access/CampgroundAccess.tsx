interface Props {
  navigateToEdit(): void;
}

export function CampgroundAccess(_props: Props) {
  return null;
}
