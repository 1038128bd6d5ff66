/**
 * The part of the engine's style sheet that the app needs. The whole sheet would be loaded with the first
 * page, since the bundler links style sheets there.
 */
const rules = `
.maplibregl-map { position: relative; overflow: hidden; -webkit-tap-highlight-color: transparent; }
.maplibregl-canvas { position: absolute; top: 0; left: 0; }
.maplibregl-canvas-container.maplibregl-interactive { cursor: grab; user-select: none; -webkit-user-select: none; }
.maplibregl-canvas-container.maplibregl-interactive:active { cursor: grabbing; }
.maplibregl-touch-zoom-rotate, .maplibregl-touch-zoom-rotate canvas { touch-action: pan-x pan-y; }
.maplibregl-touch-drag-pan, .maplibregl-touch-drag-pan canvas { touch-action: pinch-zoom; }
.maplibregl-touch-zoom-rotate.maplibregl-touch-drag-pan,
.maplibregl-touch-zoom-rotate.maplibregl-touch-drag-pan canvas { touch-action: none; }
.maplibregl-marker { position: absolute; top: 0; left: 0; will-change: transform; }
`;

const ID = 'map-engine-style';

export function addEngineStyle() {
  if (document.getElementById(ID)) return;
  const element = document.createElement('style');
  element.id = ID;
  element.textContent = rules;
  document.head.append(element);
}
