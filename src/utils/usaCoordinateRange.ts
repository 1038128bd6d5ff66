/** Coordinates that count as inside the USA. */
export const usaCoordinateRange = {
  latitude: { min: 10, max: 75 },
  longitude: { min: -180, max: -50 },
};
