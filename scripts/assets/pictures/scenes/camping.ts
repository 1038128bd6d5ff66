/*
 * Composes the pictures about campgrounds, reviews and field reports on mobile reception. Small
 * builders make the parts that vary, such as a phone with a given number of bars, and the scenes
 * place them over a vignette. The round badge is the exception and has no landscape. All scenes
 * are built when the module loads and exported with their canvas size.
 */
import { campfire, car, picnicTable, rv, signpost, tent, trailer } from '../camp';
import { ink } from '../ink';
import { vignette } from '../landscape';
import { bush, grass, rock, sparkle } from '../nature';
import { arms, looks, person, sitting } from '../people';
import { at, boxPath, circle, clip, group, path, rect, stroke, text } from '../svg';
import { bell, bubble, confetti, pencil, phone, signalBars, star } from '../things';
import type { Pictures } from './Pictures';

const board = (words: string, fill: string) =>
  group(
    rect(-22, -34, 5, 34, ink.woodDark),
    rect(17, -34, 5, 34, ink.woodDark),
    rect(-34, -58, 68, 30, fill, 5),
    text(0, -38, words, { size: 16, fill: ink.baseWhite }),
  );

/**
 * The tents come first and the vehicles after them, lower down, so the vehicles read as the nearer
 * row.
 */
const campgroundFull = group(
  vignette(280, 228, 'day'),
  at(72, 172, tent({ light: ink.accentsTeal, dark: ink.pine }), 0.62),
  at(136, 170, tent({ light: ink.baseTerracotta, dark: ink.coralDark }), 0.62),
  at(202, 172, tent(), 0.62),
  at(92, 202, trailer(), 0.82),
  at(178, 206, car(), 0.84),
  at(232, 212, board('FULL', ink.strongRed), 0.95),
  at(32, 206, bush()),
);

/**
 * The screen's content is laid out in a box of 52 x 100 from its top left corner, hence the bars
 * at x = 26, the middle.
 */
const phoneWithBars = (on: number) =>
  phone(group(rect(0, 0, 52, 100, ink.night), at(26, 64, signalBars(on, ink.accentsGold, ink.nightGlow))));

/**
 * The small phone is passed as `held`, in the person's own coordinates, so it grows with the
 * figure (0.18 x 1.12 is about 0.2) and lies under the hands.
 */
const fieldReportIntro = group(
  vignette(280, 228, 'dusk'),
  at(76, 190, tent(), 0.92),
  at(232, 192, person({ ...looks.traveller, pack: true }, arms.hold, at(2, -52, phone(''), 0.18)), 1.12),
  at(164, 200, phoneWithBars(3), 1.12),
  at(124, 204, grass(ink.forest)),
);

const established = group(
  vignette(200, 120, 'day'),
  at(60, 102, rv(), 0.56),
  at(126, 104, tent(), 0.48),
  at(168, 107, picnicTable(), 0.44),
  at(22, 108, signpost([30, -26]), 0.5),
);

/**
 * Sitting figures face right, so this one is flipped to look at the fire on its left.
 */
const dispersed = group(
  vignette(200, 120, 'dusk'),
  at(88, 102, tent({ light: ink.cream, dark: ink.sand }), 0.6),
  at(146, 105, campfire(), 0.46),
  at(172, 106, sitting(looks.hiker), 0.52, { flip: true }),
  at(34, 106, rock()),
  at(46, 107, rock(), 0.6),
);

/**
 * The road is handed to the vignette so that the outline trims it; as a later layer its square
 * corners would stick out. The dashed line is painted outside the clip and stays within the
 * outline by its own length, x = 24 to 176.
 */
const overnight = group(
  vignette(200, 120, 'night', rect(0, 92, 200, 30, ink.nightLight)),
  stroke('M24 108H176', ink.baseGrayMedium, 2, 'stroke-dasharray="10 9"'),
  at(104, 101, rv({ stripe: ink.accentsTeal }), 0.74),
  at(
    34,
    100,
    group(
      rect(-2, -50, 4, 50, ink.baseGray),
      rect(-13, -70, 26, 26, ink.baseBlue, 5),
      text(0, -50.5, 'P', { size: 19, fill: ink.baseWhite }),
    ),
  ),
);

/**
 * Five stars stand 28 apart around x = 15. The first four are gold and the last is pale, which
 * makes a rating of four out of five.
 */
const addReview = group(
  vignette(275, 275, 'day'),
  at(
    92,
    142,
    group(
      bubble(158, 58, ink.cream),
      ...[-41, -13, 15, 43, 71].map((x, i) => at(x, -40, star(i < 4 ? ink.accentsGold : ink.sand), 0.58)),
    ),
  ),
  at(84, 234, person(looks.traveller, arms.reach), 1.14),
  at(186, 232, tent({ light: ink.baseTerracotta, dark: ink.coralDark }), 0.78),
  at(128, 156, pencil(), 0.78, { turn: 150 }),
  at(236, 238, grass(ink.pine), 1.2),
);

const reviewSuccess = group(
  vignette(255, 255, 'night'),
  at(127, 70, group(at(-52, 14, star(), 0.9), at(0, 0, star(), 1.4), at(52, 14, star(), 0.9))),
  at(68, 216, person(looks.hiker, arms.up), 0.98),
  at(128, 220, campfire(), 0.86),
  at(188, 216, person(looks.ranger, arms.wave), 0.98),
  at(127, 112, confetti(200, 50, 16)),
);

/**
 * The palm and sleeve go under the phone, the thumb and three fingers over it, and this order is
 * what makes the hand seem to grip it.
 */
const handWithPhone = group(
  vignette(200, 200, 'night'),
  path('M62 200L70 150Q72 128 84 120L132 118Q146 134 144 152L150 200z', ink.skinTan),
  path('M54 204L62 172H150L158 204z', ink.baseTerracotta),
  at(
    104,
    160,
    phone(
      group(
        rect(0, 0, 52, 100, ink.cream),
        at(26, 40, bell(), 0.62),
        rect(10, 70, 32, 5, ink.baseGrayMedium, 2.5),
        rect(15, 80, 22, 5, ink.baseGrayMedium, 2.5),
      ),
    ),
    1.16,
    { turn: 4 },
  ),
  stroke('M66 152Q62 128 70 112', ink.skinTan, 13),
  ...[92, 110, 128].map((y) => stroke(`M143 ${y + 4}L133 ${y}`, ink.skinTan, 12)),
  at(50, 62, sparkle(), 0.8),
);

/**
 * The needle points straight up at 0 and turns in degrees, negative to the left. The coloured arcs
 * leave gaps at about 16 to 30 degrees on either side of the top, so -40 falls in the terracotta
 * arc and 62 in the teal one.
 */
const speedometer = (turn: number) =>
  group(
    stroke('M-18 0A18 18 0 0 1 -9 -15.6', ink.baseTerracotta, 5),
    stroke('M-5 -17.3A18 18 0 0 1 5 -17.3', ink.accentsGold, 5),
    stroke('M9 -15.6A18 18 0 0 1 18 0', ink.accentsTeal, 5),
    at(0, 0, path('M-2.5 0L0 -13L2.5 0z', ink.cream), 1, { turn }),
    circle(0, 0, 3.5, ink.cream),
  );

const testPhone = (turn: number, on: number) =>
  phone(
    group(
      rect(0, 0, 52, 100, ink.night),
      at(26, 40, speedometer(turn)),
      at(26, 82, signalBars(on, ink.accentsTeal, ink.nightGlow), 0.7),
    ),
  );

const tower = group(
  stroke(
    'M-16 0L0 -90L16 0M-12 -22H12M-9 -42H9M-5 -62H5M-12 -22L9 -42M9 -42L-5 -62M12 -22L-9 -42',
    ink.baseGray,
    3,
  ),
  circle(0, -92, 5, ink.baseTerracotta),
  stroke(
    'M-12 -102A15 15 0 0 0 -12 -82M12 -102A15 15 0 0 1 12 -82M-21 -110A27 27 0 0 0 -21 -74M21 -110A27 27 0 0 1 21 -74',
    ink.baseTerracotta,
    3.5,
  ),
);

/**
 * One scene in two states: before the test the needle is at -40 with two bars, afterwards at 62
 * with four, under a dusk sky with raised arms and confetti.
 */
const fieldReportTest = (done: boolean) =>
  group(
    vignette(280, 228, done ? 'dusk' : 'day'),
    at(62, 176, tower, 1.05),
    at(140, 200, testPhone(done ? 62 : -40, done ? 4 : 2), 1.34),
    at(220, 196, person(looks.ranger, done ? arms.up : arms.wave), 1.06),
    done ? at(140, 50, confetti(220, 60, 18)) : '',
  );

/**
 * A box 36 wide with corners of radius 18 is a circle, the same as the inner disc, so the hills
 * are cut exactly at the golden ring.
 */
const fieldReportBadge = group(
  circle(22.5, 22.5, 22, ink.accentsGold),
  circle(22.5, 22.5, 18, ink.pineDark),
  clip(boxPath(4.5, 4.5, 36, 36, 18), group(path('M0 45L14 22L22 31L30 18L45 45z', ink.pine))),
  at(22.5, 32, signalBars(4, ink.cream), 0.52),
);

export const camping: Pictures = {
  campground_full: { width: 280, height: 228, content: campgroundFull },
  field_report_intro: { width: 280, height: 228, content: fieldReportIntro },
  field_report_test: { width: 280, height: 228, content: fieldReportTest(false) },
  field_report_test_success: { width: 280, height: 228, content: fieldReportTest(true) },
  add_review: { width: 275, height: 275, content: addReview },
  review_success: { width: 255, height: 255, content: reviewSuccess },
  hand_with_phone: { width: 200, height: 200, content: handWithPhone },
  established: { width: 200, height: 120, content: established },
  dispersed: { width: 200, height: 120, content: dispersed },
  overnight: { width: 200, height: 120, content: overnight },
  field_report_badge: { width: 45, height: 45, content: fieldReportBadge },
};
