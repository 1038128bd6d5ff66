/*
 * Checks how `getImageSize` fits a picture into the document's limits and the screen while keeping
 * its proportions. Each row gives the settings, what differs in the renderer, and the expected
 * sides.
 */
import { getImageSize, type ImageSizeConfig } from './getImageSize';

const screen = { screenWidth: 375, screenHeight: 667 };
const card = { width: '1256', height: '488', resize: true };
/**
 * A quarter of the card's width: 1256 / 4 = 314, so the height becomes 488 / 4 = 122. On a screen
 * 300 wide it is 488 * 300 / 1256, about 116.6.
 */
const mapped = { ...card, maxWidth: 314 };

test.each<[string, ImageSizeConfig, object, [number?, number?]]>([
  ['into its limit', mapped, {}, [314, 122]],
  ['into a narrower box', mapped, { dimensions: { ...screen, screenWidth: 300 } }, [300, 116.6]],
  ['into the screen', card, {}, [375, 145.7]],
  ['into the screen less an offset', { ...card, widthOffset: -75 }, {}, [300, 116.6]],
  ['not at all without "resize"', { ...mapped, resize: false }, {}, [1256, 488]],
  ['never larger', { width: 80, height: 30, resize: true, maxWidth: 300 }, {}, [80, 30]],
  ['no less for a limit left empty', { width: 80, height: 30, resize: true, maxWidth: '' }, {}, [80, 30]],
  ['by the height too', { width: 800, height: 900, resize: true, maxHeight: 200 }, {}, [375, 93.8]],
  ['without reading the scale of its width', { width: '111@s', height: '42@vs' }, {}, [111, 42]],
  ['to no size when it has none', { width: 'wide', height: 3 }, {}, []],
])('a picture shrinks %s', (_, config, renderer, [width, height]) => {
  const size = getImageSize(config, { dimensions: screen, ...renderer });
  // Rounds to one decimal and lets a missing side through as `undefined`, which matches the empty
  // pair in the last row.
  const round = (side?: number) => side && Math.round(side * 10) / 10;
  expect([round(size.width), round(size.height)]).toEqual([width, height]);
});
