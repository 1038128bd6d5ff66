/** A position as people write it: without signs, each number with its side of the world. */
export function formatCoordinates(latitude: number, longitude: number): [string, string] {
  return [
    `${Math.abs(latitude)} ${latitude < 0 ? 'S' : 'N'}`,
    `${Math.abs(longitude)} ${longitude < 0 ? 'W' : 'E'}`,
  ];
}
