// The map engine, in a chunk of its own: loadEngine() alone imports it.
export { addProtocol, Map as MaplibreMap, Marker } from 'maplibre-gl';
