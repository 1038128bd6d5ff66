/*
 * Draws the thumbnails for choosing a map layer. One valley is coloured as a street map or as a
 * satellite view, and the land and coverage layers are laid over the street version, so only the
 * overlay tells them apart.
 */
import { ink } from '../ink';
import { symbol } from '../pins';
import { at, circle, fade, group, path, rect, stroke } from '../svg';
import type { Pictures } from './Pictures';

/** Thumbnails show one and the same valley, 54 x 54, so that the layers can be told apart at a glance. */
const valley = (land: string, woods: string, water: string, roads: string) =>
  group(
    rect(0, 0, 54, 54, land),
    path('M0 0H30Q34 12 22 20T0 30z', woods),
    path('M54 26Q42 28 38 40T42 54H54z', woods),
    stroke('M36 -2C30 12 48 16 38 28S14 36 18 56', water, 5),
    stroke('M-2 40C16 34 24 48 56 14M10 -2L30 56', roads, 2.2),
  );

const streets = valley('#eef0e2', '#cfe4cb', ink.water, ink.baseWhite);

const satellite = valley('#6b8757', '#3a5f43', '#2f5a70', '#c0b491');

/**
 * At 0.85 the two parcels are strong in colour while roads and water still show through faintly.
 */
const landLayer = (fill: string) =>
  group(
    streets,
    fade(
      0.85,
      group(path('M0 8L18 2L30 14L22 30L4 32L0 28z', fill), path('M34 28L54 22V48L40 54L30 44z', fill)),
    ),
  );

/**
 * The symbol has the same colour as the area, so the white disc between them keeps it readable.
 */
const coverage = (fill: string) =>
  group(
    streets,
    fade(0.4, path('M-2 12C10 -6 34 -4 44 8S60 36 42 46S10 56 2 42S-10 26 -2 12z', fill)),
    circle(27, 27, 13, ink.baseWhite),
    at(27, 27, symbol('mobile_service_available', 18, fill)),
  );

const thumbnail = (content: string) => ({ width: 54, height: 54, content });

export const mapLayers: Pictures = {
  map_default: thumbnail(streets),
  map_satellite: thumbnail(satellite),
  map_blm: thumbnail(landLayer(ink.layersBlm)),
  map_usfs: thumbnail(landLayer(ink.layersUsfs)),
  map_t_mobile: thumbnail(coverage(ink.layersTmobile)),
  map_verizon: thumbnail(coverage(ink.layersVerizon)),
  map_att: thumbnail(coverage(ink.layersAtt)),
};
