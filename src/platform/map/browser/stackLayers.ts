export interface LayerPlace {
  id: string;
  /** The layer goes right below this one. */
  below?: string;
  /** Its place in the whole stack, counted from the bottom. */
  index?: number;
}

const isPlaced = ({ below, index }: LayerPlace) => below !== undefined || index !== undefined;

/**
 * The order of all layers, from the bottom up: the style's own, then the app's as they came. A layer whose
 * neighbour is missing, or whose place lies above the style, goes between the two.
 */
export function stackLayers(styleLayers: string[], appLayers: LayerPlace[]): string[] {
  const lower = [...styleLayers];
  const upper = appLayers.filter((layer) => !isPlaced(layer)).map(({ id }) => id);
  for (const { id, below, index = lower.length } of appLayers.filter(isPlaced)) {
    const group = below !== undefined && upper.includes(below) ? upper : lower;
    const place = below === undefined ? index : group.indexOf(below);
    group.splice(place < 0 ? group.length : place, 0, id);
  }
  return [...lower, ...upper];
}
