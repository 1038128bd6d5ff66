export interface LayerPlace {
  id: string;
  /** The layer goes right below this one. */
  below?: string;
}

/**
 * The order of all layers, from the bottom up: the style's own, then the app's as they came. A layer whose
 * neighbour is missing goes between the two.
 */
export function stackLayers(styleLayers: string[], appLayers: LayerPlace[]): string[] {
  const lower = [...styleLayers];
  const upper = appLayers.filter(({ below }) => below === undefined).map(({ id }) => id);
  for (const { id, below } of appLayers) {
    if (below === undefined) continue;
    const group = upper.includes(below) ? upper : lower;
    const place = group.indexOf(below);
    group.splice(place < 0 ? group.length : place, 0, id);
  }
  return [...lower, ...upper];
}
