/** The rows with one of them a place further up or down. */
export function moveStop<Stop extends { id: string }>(stops: Stop[], id: string, step: -1 | 1): Stop[] {
  const from = stops.findIndex((stop) => stop.id === id);
  const to = from + step;
  if (from < 0 || to < 0 || to >= stops.length) return stops;
  const moved = [...stops];
  [moved[from], moved[to]] = [moved[to], moved[from]];
  return moved;
}
