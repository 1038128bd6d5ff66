import { lantern as brandMark } from '../icons/brandMark';
import { GRID } from '../icons/shapes';
import { lantern } from './camp';
import { ink } from './ink';
import { nightTree, pines } from './nature';
import type { Picture } from './render';
import { at, circle, fade, group, path, rect } from './svg';

const glow = (x: number, y: number, r: number) =>
  group(fade(0.14, circle(x, y, r, ink.accentsGold)), fade(0.16, circle(x, y, r * 0.72, ink.accentsGold)));

const litLantern = lantern(ink.cream);

const icon = group(
  rect(0, 0, 1024, 1024, ink.night),
  glow(512, 540, 440),
  at(
    0,
    1010,
    pines(
      [
        [60, 470],
        [200, 350],
        [836, 370],
        [974, 500],
      ],
      nightTree,
    ),
  ),
  rect(0, 880, 1024, 144, ink.forest),
  at(512, 900, litLantern, 15.5),
);

/** The pictures that the phone's and the browser's surroundings show for the app. */
export const appIcons: Record<string, Picture> = {
  icon: { width: 1024, height: 1024, content: icon },
  // Launchers cut an adaptive icon down to its middle two thirds.
  'adaptive-foreground': {
    width: 1024,
    height: 1024,
    content: group(glow(512, 530, 320), at(512, 742, litLantern, 9.8)),
  },
  splash: { width: 600, height: 600, content: at(300, 512, lantern(), 8.9) },
  // Android draws every opaque point white.
  notification: {
    width: 96,
    height: 96,
    content: at(8, 8, path(brandMark().pathData, 'white', 'fill-rule="evenodd"'), 80 / GRID),
  },
  favicon: {
    width: 64,
    height: 64,
    content: group(rect(0, 0, 64, 64, ink.night, 14), at(32, 58.5, litLantern, 1.12)),
  },
};
