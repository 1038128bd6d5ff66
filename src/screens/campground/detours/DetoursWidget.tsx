interface Props {
  campgroundId: string;
  isClaimed: boolean;
}

export function DetoursWidget(_props: Props) {
  return null;
}
