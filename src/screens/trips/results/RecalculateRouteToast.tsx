/** Offers new recommended stops after the route has changed. */
export function RecalculateRouteToast(_props: { bottomOffset: number }) {
  return null;
}
