import { getPoint } from '@/map/geo/positions';
import type { LngLat } from '@/map/geo/types';
import { defaultCoordinator } from '@/map/geolocation/constants';

type Place = Parameters<typeof getPoint>[0];

interface Visit {
  isEdit: boolean;
  /** What the wizard holds: a point once the user has confirmed one. */
  chosen: Place;
  chosenZoom?: number;
  /** The place that is edited. */
  stored?: Place;
}

const ADD_ZOOM = 9;
/** Not quite near enough to go on, so that the user looks closer first. */
const EDIT_ZOOM = 11.75;

const getPosition = (place: Place) => getPoint(place)?.coordinates as LngLat | undefined;

/** Where the map of the wizard opens, and whether that is a point that the user has chosen before. */
export function getOpening({ isEdit, chosen, chosenZoom, stored }: Visit) {
  const zoomLevel = isEdit ? EDIT_ZOOM : ADD_ZOOM;
  const position = getPosition(chosen);
  if (position)
    return { isChosen: true, opening: { centerCoordinate: position, zoomLevel: chosenZoom ?? zoomLevel } };
  const storedPosition = isEdit ? getPosition(stored) : undefined;
  return storedPosition
    ? { isChosen: false, opening: { centerCoordinate: storedPosition, zoomLevel } }
    : { isChosen: false, opening: { centerCoordinate: defaultCoordinator, zoomLevel: ADD_ZOOM } };
}
