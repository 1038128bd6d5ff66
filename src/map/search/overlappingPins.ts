import sortBy from 'lodash/sortBy';
import uniqBy from 'lodash/uniqBy';
import type { SelectedResult } from './types';

/** A feature as the map hands it over, with the properties it was given or, for a cluster, those of the map. */
export interface PressedPin {
  id?: string | number;
  geometry?: { type: string; coordinates?: unknown } | null;
  properties?: {
    id?: string | number;
    location_type?: string;
    index?: number;
    cluster?: boolean;
    pinType?: string;
    available?: boolean;
    [property: string]: unknown;
  } | null;
}

const CAMPGROUND = 'campground';

const idOf = ({ id, properties }: PressedPin) => String(properties?.id ?? id);

/** Stations may have the id of a campground. */
export const isPinOf = (pin: PressedPin, selected: Pick<SelectedResult, 'id' | 'locationType'>): boolean => {
  const type = pin.properties?.location_type;
  return idOf(pin) === String(selected.id) && (!type || type === (selected.locationType ?? CAMPGROUND));
};

/** Of the pins under a finger the topmost one; when one of them is selected, the next, round and round. */
export function pickOverlappingPin(
  features: PressedPin[],
  selected?: SelectedResult | null,
): PressedPin | undefined {
  // Each pin is drawn by two layers.
  const pins = uniqBy(features, (pin) => `${pin.properties?.location_type} ${idOf(pin)}`);
  if (!selected || !pins.some((pin) => isPinOf(pin, selected))) return pins[0];
  // The selected pin is always drawn on top, so the map's own order changes with each press.
  const ordered = sortBy(pins, (pin) => pin.properties?.index ?? 0);
  return ordered[(ordered.findIndex((pin) => isPinOf(pin, selected)) + 1) % ordered.length];
}
