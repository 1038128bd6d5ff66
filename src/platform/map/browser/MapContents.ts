import isEqual from 'fast-deep-equal';
import type {
  GeoJSONSource,
  GeoJSONSourceSpecification,
  LayerSpecification,
  Map as MaplibreMap,
} from 'maplibre-gl';
import type { MapPosition, ShapeSourceProps, SourcePress } from '../types';
import { type LayerPlace, stackLayers } from './stackLayers';

type Shape = ShapeSourceProps['shape'];

export interface AppSource {
  shape: Shape;
  options: Omit<GeoJSONSourceSpecification, 'type' | 'data'>;
  hitbox: { width: number; height: number };
  onPress?(press: SourcePress): void;
}

export interface AppLayer extends Omit<LayerPlace, 'id'> {
  spec: LayerSpecification & { source: string };
}

export interface AppImage {
  data: HTMLImageElement;
  pixelRatio: number;
}

/**
 * What the app itself draws on a map. A new style comes without it, so this list is what holds, and the map
 * is brought in line with it: in one go after each batch of changes, and after each style load.
 */
export class MapContents {
  private readonly sources = new Map<string, AppSource>();
  private readonly layers = new Map<string, AppLayer>();
  private readonly images = new Map<string, AppImage>();
  private drawnSources = new Map<string, AppSource>();
  private drawnLayers = new Map<string, AppLayer>();
  private styleLayers: string[] | undefined;
  private isUpdateDue = false;

  constructor(private readonly map: MaplibreMap) {}

  setSource(id: string, source: AppSource) {
    this.sources.set(id, source);
    this.updateSoon();
  }

  removeSource(id: string) {
    this.sources.delete(id);
    this.updateSoon();
  }

  setLayer(layer: AppLayer) {
    this.layers.set(layer.spec.id, layer);
    this.updateSoon();
  }

  removeLayer(id: string) {
    this.layers.delete(id);
    this.updateSoon();
  }

  setImage(name: string, image: AppImage) {
    this.images.set(name, image);
    this.updateSoon();
  }

  /** The style on the map is being replaced: nothing can be drawn until the new one is there. */
  onStyleLeft() {
    this.styleLayers = undefined;
  }

  onStyleLoaded() {
    this.styleLayers = this.map.getLayersOrder();
    this.drawnSources = new Map();
    this.drawnLayers = new Map();
    this.update();
  }

  /** Hands a press to the topmost source under the finger. False when there is none that listens. */
  press({ x, y }: { x: number; y: number }, [longitude, latitude]: MapPosition): boolean {
    if (!this.styleLayers) return false;
    const order = this.map.getLayersOrder();
    const topOf = (id: string) => Math.max(...this.layersOf(id).map((layer) => order.indexOf(layer)));
    const listening = [...this.drawnSources].filter(([, source]) => source.onPress);
    listening.sort(([a], [b]) => topOf(b) - topOf(a));
    for (const [id, { hitbox, onPress }] of listening) {
      const [right, down] = [hitbox.width / 2, hitbox.height / 2];
      const box: [[number, number], [number, number]] = [
        [x - right, y - down],
        [x + right, y + down],
      ];
      const found = this.map.queryRenderedFeatures(box, { layers: this.layersOf(id) });
      if (!found.length) continue;
      const features = found.map(({ id: featureId, geometry, properties }) => ({
        type: 'Feature' as const,
        id: featureId,
        geometry,
        properties,
      }));
      onPress?.({ features, coordinates: { latitude, longitude }, point: { x, y } });
      return true;
    }
    return false;
  }

  private layersOf(sourceId: string) {
    return [...this.drawnLayers.values()]
      .filter(({ spec }) => spec.source === sourceId)
      .map(({ spec }) => spec.id);
  }

  private updateSoon() {
    if (this.isUpdateDue) return;
    this.isUpdateDue = true;
    queueMicrotask(() => {
      this.isUpdateDue = false;
      if (this.styleLayers) this.update();
    });
  }

  private update() {
    for (const [name, { data, pixelRatio }] of this.images) {
      if (!this.map.hasImage(name)) this.map.addImage(name, data, { pixelRatio });
    }
    this.removeOutdated();
    this.addSources();
    this.addLayers();
  }

  private removeOutdated() {
    const isOutdated = (id: string, drawn: AppSource) => {
      const source = this.sources.get(id);
      return !source || !isEqual(source.options, drawn.options);
    };
    const oldSources = [...this.drawnSources]
      .filter(([id, drawn]) => isOutdated(id, drawn))
      .map(([id]) => id);
    for (const [id, { spec }] of [...this.drawnLayers]) {
      const isCurrent = !oldSources.includes(spec.source) && isEqual(this.layers.get(id)?.spec, spec);
      if (isCurrent) continue;
      this.map.removeLayer(id);
      this.drawnLayers.delete(id);
    }
    for (const id of oldSources) {
      this.map.removeSource(id);
      this.drawnSources.delete(id);
    }
  }

  private addSources() {
    for (const [id, source] of this.sources) {
      const drawn = this.drawnSources.get(id);
      if (!drawn) this.map.addSource(id, { type: 'geojson', data: source.shape, ...source.options });
      else if (drawn.shape !== source.shape) this.map.getSource<GeoJSONSource>(id)?.setData(source.shape);
      this.drawnSources.set(id, source);
    }
  }

  private addLayers() {
    const wanted = [...this.layers.values()].filter(({ spec }) => this.sources.has(spec.source));
    const places = wanted.map(({ spec, below }) => ({ id: spec.id, below }));
    const stack = stackLayers(this.styleLayers ?? [], places);
    // From the top down, each layer finds the one above it in place.
    for (let place = stack.length - 1; place >= 0; place--) {
      const id = stack[place];
      const layer = this.layers.get(id);
      if (!layer || !wanted.includes(layer)) continue;
      const above = stack[place + 1];
      const order = this.map.getLayersOrder();
      if (!this.drawnLayers.has(id)) this.map.addLayer(layer.spec, above);
      else if (order[order.indexOf(id) + 1] !== above) this.map.moveLayer(id, above);
      this.drawnLayers.set(id, layer);
    }
  }
}
