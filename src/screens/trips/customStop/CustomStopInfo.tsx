/** Tells how to place the pin. */
export function CustomStopInfo(_props: { shouldShow: boolean; setShouldShow: (show: boolean) => void }) {
  return null;
}
