interface Props {
  navigateToEdit(): void;
}

export function FeaturesPreview(_props: Props) {
  return null;
}
