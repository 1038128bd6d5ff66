// The map engine, in a chunk of its own: import it only by loadMaplibre().
import 'maplibre-gl/dist/maplibre-gl.css';

export { AttributionControl, Map as MaplibreMap, Marker } from 'maplibre-gl';
