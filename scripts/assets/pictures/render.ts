/*
 * Turns a picture's SVG markup into a small PNG with at most 256 colours; a 200 x 100 picture at
 * scale 3 becomes 600 x 300 pixels.
 */
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';

/**
 * These paths are relative to the working directory, which must hold assets/fonts.
 */
const fontFiles = ['Montserrat-Bold', 'Montserrat-SemiBold', 'CooperLtBT-Bold'].map(
  (name) => `assets/fonts/${name}.ttf`,
);

export interface Picture {
  width: number;
  height: number;
  content: string;
}

export async function renderPng({ width, height, content }: Picture, scale: number): Promise<Buffer> {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
  const image = new Resvg(svg, {
    fitTo: { mode: 'zoom', value: scale },
    font: { fontFiles, loadSystemFonts: false },
  }).render();
  return sharp(image.asPng())
    .png({ palette: true, colours: 256, dither: 0, effort: 10, compressionLevel: 9 })
    .toBuffer();
}
