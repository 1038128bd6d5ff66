interface Props {
  onCreateScan(options?: object): unknown;
}

export function CampgroundContact(_props: Props) {
  return null;
}
