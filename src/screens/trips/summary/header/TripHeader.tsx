/** The trip's name, or the mode that it is in, and the search field below. */
export function TripHeader(_props: {
  setShowCustomStopInfoPrompt: (show: boolean) => void;
  setIsShowingOptionsMenu: () => void;
}) {
  return null;
}
