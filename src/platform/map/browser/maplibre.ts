// The map engine, in a chunk of its own: loadEngine() alone imports it.
export { Map as MaplibreMap, Marker } from 'maplibre-gl';
