import type { LayerSpecification } from 'maplibre-gl';
import type { LayerProps } from '../types';

export type LayerType = 'symbol' | 'circle' | 'fill' | 'line';

const symbolPaint = /^(icon|text)-(color|opacity|halo-.*|translate.*)$/;
const layout = /^visibility$|^(circle|fill|line)-sort-key$|^line-(cap|join|miter-limit|round-limit)$/;

const kebab = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

/** The phone SDK's flat, camel-case style as the two groups of the browser engine. */
export function layerSpec(
  type: LayerType,
  source: string,
  { id, style, filter, minZoomLevel, maxZoomLevel }: LayerProps<object>,
): LayerSpecification {
  const properties = Object.entries(style).map(([name, value]) => [kebab(name), value] as const);
  const isLayout = (name: string) => (type === 'symbol' ? !symbolPaint.test(name) : layout.test(name));
  return {
    id,
    type,
    source,
    ...(filter && { filter }),
    ...(minZoomLevel !== undefined && { minzoom: minZoomLevel }),
    ...(maxZoomLevel !== undefined && { maxzoom: maxZoomLevel }),
    layout: Object.fromEntries(properties.filter(([name]) => isLayout(name))),
    paint: Object.fromEntries(properties.filter(([name]) => !isLayout(name))),
  } as LayerSpecification;
}
