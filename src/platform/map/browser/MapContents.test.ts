import type { Map as MaplibreMap } from 'maplibre-gl';
import { MapContents } from './MapContents';

/** As much of the engine as the contents use; it refuses what the real one refuses. */
class FakeMap {
  layers: { id: string; source?: string }[] = [];
  sources: Record<string, { data: unknown; setData(data: unknown): void }> = {};
  found: string[] = [];

  constructor(private readonly styleLayers: string[]) {
    this.loadStyle();
  }

  loadStyle() {
    this.layers = this.styleLayers.map((id) => ({ id }));
    this.sources = {};
  }

  getLayersOrder = () => this.layers.map(({ id }) => id);
  hasImage = () => true;
  getSource = (id: string) => this.sources[id];
  addSource(id: string, { data }: { data: unknown }) {
    if (this.sources[id]) throw new Error(`Source ${id} is there already`);
    const source = { data, setData: (changed: unknown) => Object.assign(source, { data: changed }) };
    this.sources[id] = source;
  }
  removeSource(id: string) {
    if (this.layers.some(({ source }) => source === id)) throw new Error(`Source ${id} is in use`);
    delete this.sources[id];
  }
  addLayer(layer: { id: string; source: string }, before?: string) {
    if (!this.sources[layer.source]) throw new Error(`No source ${layer.source}`);
    this.layers.splice(before ? this.getLayersOrder().indexOf(before) : this.layers.length, 0, layer);
  }
  removeLayer(id: string) {
    this.layers = this.layers.filter((layer) => layer.id !== id);
  }
  moveLayer(id: string, before?: string) {
    const layer = this.layers.find((other) => other.id === id) as { id: string; source: string };
    this.removeLayer(id);
    this.addLayer(layer, before);
  }
  queryRenderedFeatures = (_: unknown, { layers }: { layers: string[] }) =>
    this.found.filter((id) => layers.includes(id)).map((id) => ({ id, properties: {}, geometry: {} }));
}

const hitbox = { width: 20, height: 20 };
const shape = (id: string) => ({ type: 'Feature', id, properties: {}, geometry: null }) as never;
const layer = (id: string, source: string, below?: string) =>
  ({ spec: { id, source, type: 'fill' }, below }) as never;
const settled = () => Promise.resolve();

function setUp() {
  const map = new FakeMap(['land', 'towns']);
  const contents = new MapContents(map as unknown as MaplibreMap);
  const onPress = { pins: jest.fn(), areas: jest.fn() };
  // A source's layers come before it, as React runs their effects.
  contents.setLayer(layer('mask', 'areas', 'pin'));
  contents.setSource('areas', { shape: shape('a'), options: {}, hitbox, onPress: onPress.areas });
  contents.setLayer(layer('pin', 'pins'));
  contents.setSource('pins', { shape: shape('b'), options: {}, hitbox, onPress: onPress.pins });
  return { map, contents, onPress };
}

test('what the app draws survives a change of the style', async () => {
  const { map, contents } = setUp();
  await settled();
  expect(map.getLayersOrder()).toEqual(['land', 'towns']);
  contents.onStyleLoaded();
  expect(map.getLayersOrder()).toEqual(['land', 'towns', 'mask', 'pin']);

  contents.onStyleLeft();
  map.loadStyle();
  contents.setSource('pins', { shape: shape('c'), options: {}, hitbox });
  await settled();
  expect(map.getLayersOrder()).toEqual(['land', 'towns']);
  contents.onStyleLoaded();
  expect(map.getLayersOrder()).toEqual(['land', 'towns', 'mask', 'pin']);
  expect(map.sources.pins.data).toEqual(shape('c'));
});

test('changes reach the map, and a source takes its layers along', async () => {
  const { map, contents } = setUp();
  contents.onStyleLoaded();
  contents.setSource('pins', { shape: shape('c'), options: { cluster: true }, hitbox });
  await settled();
  expect(map.sources.pins.data).toEqual(shape('c'));
  expect(map.getLayersOrder()).toEqual(['land', 'towns', 'mask', 'pin']);
  contents.removeSource('pins');
  await settled();
  expect(map.getLayersOrder()).toEqual(['land', 'towns', 'mask']);
});

test('a press goes to the topmost source that it meets', () => {
  const { map, contents, onPress } = setUp();
  const press = () => contents.press({ x: 5, y: 5 }, [-121, 44]);
  expect(press()).toBe(false);
  contents.onStyleLoaded();
  expect(press()).toBe(false);
  map.found = ['mask', 'pin'];
  expect(press()).toBe(true);
  expect(onPress.areas).not.toHaveBeenCalled();
  expect(onPress.pins.mock.calls[0][0].features).toHaveLength(1);
});
