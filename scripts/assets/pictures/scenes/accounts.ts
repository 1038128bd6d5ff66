/*
 * Composes the pictures about accounts, confirmations and warnings. Each scene starts with a
 * vignette and then adds props and people, later ones covering earlier ones. The scenes are built
 * once, when the module loads, and exported under their resource names with the size of their
 * canvas.
 */
import { campfire, tent } from '../camp';
import { ink } from '../ink';
import { vignette } from '../landscape';
import { bush, grass, pine, sparkle } from '../nature';
import { arms, looks, person } from '../people';
import { at, boxPath, circle, group, path, rect, stroke } from '../svg';
import { check, confetti, envelope, map, pin, plate, route, star } from '../things';
import type { Pictures } from './Pictures';

const emailSent = group(
  vignette(200, 100, 'day'),
  route('M16 82C48 96 62 50 92 62', ink.baseTerracotta, 3),
  at(122, 46, envelope(), 0.98, { turn: -10 }),
  at(176, 66, sparkle(), 0.8),
  at(80, 30, sparkle(), 0.6),
);

/**
 * The shackle comes first so that the body, whose top is at y = -76, hides its ends at y = -70.
 * The darker path shades the right half of the body.
 */
const padlock = group(
  stroke('M-26 -70V-92C-26 -128 26 -128 26 -92V-70', ink.baseGray, 12),
  path(boxPath(-46, -76, 92, 76, 14), ink.accentsGold),
  path('M0 -76H32A14 14 0 0 1 46 -62V-14A14 14 0 0 1 32 0H0z', ink.baseOrange),
  circle(0, -42, 10, ink.baseBrown),
  path('M-4 -40H4L7 -20H-7z', ink.baseBrown),
);

const passwordSuccess = group(
  vignette(300, 300, 'day'),
  at(132, 252, padlock, 1.35),
  at(190, 128, check(), 1.35),
  at(232, 258, person(looks.traveller, arms.up), 1.12),
  at(46, 262, bush(), 1.1),
  at(76, 90, sparkle(), 1.3),
  at(196, 60, sparkle(ink.baseTerracotta), 0.9),
);

const checkedLine = (y: number) =>
  group(
    circle(-26, y, 7, ink.accentsTeal),
    stroke(`M-29.5 ${y}L-27 ${y + 3}L-22.5 ${y - 3}`, ink.baseWhite, 2.2),
    rect(-12, y - 3, 44, 6, ink.baseGrayMedium, 3),
  );

/**
 * map() also hands over an index, which checkedLine ignores; a second parameter there would
 * receive it.
 */
const clipboard = group(
  rect(-46, -134, 92, 134, ink.wood, 10),
  rect(-39, -124, 78, 116, ink.baseWhite, 4),
  rect(-18, -140, 36, 16, ink.baseGray, 5),
  ...[-98, -74, -50, -26].map(checkedLine),
);

const amenitySuccess = group(
  vignette(300, 300, 'day'),
  at(112, 256, clipboard, 1.2),
  at(212, 258, person(looks.hiker, arms.up), 1.5),
  ...(
    [
      [60, 66, 0.8],
      [98, 46, 1],
      [140, 62, 0.8],
    ] as const
  ).map(([x, y, size]) => at(x, y, star(), size)),
  at(258, 262, grass(ink.pine), 1.4),
  at(36, 262, grass(ink.pine), 1.4),
);

/**
 * The route ends at (44, -16) in the map's units. Scaled by 1.35 from (150, 204) that is about
 * (209.4, 182.4), where the larger pin has its tip, so the two have to move together.
 */
const reportConfirmation = group(
  vignette(300, 300, 'dusk'),
  at(52, 226, pine(), 0.9),
  at(262, 226, pine(), 1),
  at(150, 204, map(route('M-52 22C-30 -24 6 28 44 -16')), 1.35),
  at(209, 182, pin(), 1.8),
  at(80, 234, pin(ink.accentsTeal), 0.9),
  at(228, 88, check(), 1.3),
);

/**
 * Spreading the look adds a pack for this scene and leaves the shared hiker as it is.
 */
const unsaved = group(
  vignette(200, 200, 'dusk'),
  at(88, 172, tent(), 0.82),
  at(156, 176, person({ ...looks.hiker, pack: true }, arms.wave), 0.86),
  at(
    62,
    62,
    plate(
      ink.baseTerracotta,
      group(rect(-2.5, -10, 5, 12, ink.baseWhite, 2.5), circle(0, 7, 2.8, ink.baseWhite)),
    ),
    1.1,
  ),
);

const alertCongrats = group(
  vignette(222, 215, 'night'),
  at(72, 184, tent({ lit: true }), 0.86),
  at(134, 186, campfire(), 0.6),
  at(180, 188, person(looks.ranger, arms.up), 0.95),
  at(100, 56, confetti(150, 70, 20)),
);

/**
 * Width and height become the viewBox when rendering, so they have to equal the size given to the
 * scene's vignette.
 */
export const accounts: Pictures = {
  icon_email_sent: { width: 200, height: 100, content: emailSent },
  password_success: { width: 300, height: 300, content: passwordSuccess },
  amenity_success: { width: 300, height: 300, content: amenitySuccess },
  report_confirmation: { width: 300, height: 300, content: reportConfirmation },
  unsaved_location: { width: 200, height: 200, content: unsaved },
  alert_congrats: { width: 222, height: 215, content: alertCongrats },
};
