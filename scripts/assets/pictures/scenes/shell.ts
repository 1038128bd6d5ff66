import { campfire, lantern, rv, tent } from '../camp';
import { ink } from '../ink';
import { vignette } from '../landscape';
import { bush, cloud, grass, pine, pines } from '../nature';
import { looks, person, sitting } from '../people';
import { at, boxPath, circle, clip, group, path, stroke } from '../svg';
import { route, star } from '../things';
import type { Pictures } from './Pictures';

const paleTree = { light: ink.baseGrayMedium, dark: '#aeb5be' };

/** The "no photo" picture: the same landscape as everywhere, in greys that stay behind real photos. */
const placeholder = clip(
  boxPath(3, 3, 80, 66, 8),
  group(
    path(boxPath(0, 0, 86, 72), ink.baseTint),
    circle(62, 22, 8, ink.baseWhite),
    path('M-4 62L26 22L44 46L54 35L90 70V80H-4z', ink.baseGrayMedium),
    path('M26 22L14 38L22 35L27 41L36 35z', ink.baseWhite),
    path('M0 58Q40 46 90 60V80H0z', '#d3d8df'),
    at(
      0,
      63,
      pines(
        [
          [60, 26],
          [72, 34],
          [16, 22],
        ],
        paleTree,
      ),
    ),
  ),
);

const offline = group(
  vignette(150, 150, 'night'),
  at(66, 128, tent({ lit: true }), 0.62),
  at(118, 130, campfire(), 0.42),
  at(62, 56, cloud(ink.baseWhite), 0.95),
  stroke('M46 28L80 62', ink.night, 9),
  stroke('M46 28L80 62', ink.baseTerracotta, 4.5),
);

const quarvelError = group(
  vignette(263, 140, 'day'),
  at(104, 128, rv(), 0.98),
  at(
    160,
    60,
    group(
      at(0, 0, cloud(ink.baseGrayMedium), 0.5),
      at(16, -14, cloud(ink.baseTint), 0.7),
      at(2, -32, cloud(ink.baseTint), 0.5),
    ),
  ),
  at(
    210,
    131,
    person(looks.traveller, [
      [
        [-21, -74],
        [-8, -92],
      ],
      [
        [21, -74],
        [8, -92],
      ],
    ]),
    0.72,
  ),
  at(240, 132, grass()),
  at(22, 131, grass()),
);

const campsiteAtNight = group(
  vignette(300, 170, 'night'),
  at(102, 146, tent({ lit: true, light: ink.accentsTeal, dark: ink.pine }), 0.95),
  at(194, 150, campfire(), 0.8),
  at(238, 151, sitting(looks.hiker), 0.8, { flip: true }),
  at(36, 150, pine({ light: ink.forest, dark: ink.forestDark }), 0.92),
  at(278, 150, bush(ink.forest), 0.8),
  at(164, 148, lantern(ink.forestDark), 0.42),
);

const loadingMark = at(35.5, 93, lantern(), 1.92);

export const shell: Pictures = {
  placeholder: { width: 86, height: 72, content: placeholder },
  offline: { width: 150, height: 150, content: offline },
  rating_star: { width: 48, height: 48, content: at(24, 25.5, star(ink.baseWhite), 1.12) },
  quarvel_logo_loading: { width: 71, height: 95, content: loadingMark },
  quarvel_error: { width: 263, height: 140, content: quarvelError },
  illustration_campsite_at_night: { width: 300, height: 170, content: campsiteAtNight },
  arrow_jump: {
    width: 60,
    height: 60,
    content: group(
      route('M8 52C26 54 44 42 45 16', ink.baseTerracotta, 3.5),
      stroke('M34 20L45.5 7L55 21', ink.baseTerracotta, 4),
    ),
  },
};
