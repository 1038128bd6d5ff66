import { campfire, rv, tent } from '../pictures/camp';
import { ink } from '../pictures/ink';
import { cloud, dayTree, farTree, ground, pines } from '../pictures/nature';
import { arms, looks, person } from '../pictures/people';
import { at, circle, ellipse, fade, group, path, rect, stroke } from '../pictures/svg';
import { check, star } from '../pictures/things';
import { animation, type Layer } from './lottie';
import { svgShapes } from './svgShapes';

const scrapInks = [
  ink.accentsGold,
  ink.baseTerracotta,
  ink.accentsTeal,
  ink.strongRed,
  ink.leaf,
  ink.baseOrange,
];

/** Scraps that burst upwards from a point and then drift down out of sight. */
function confetti(
  count: number,
  from: [number, number],
  spread: [number, number],
  start: number,
  frames: number,
): Layer[] {
  return Array.from({ length: count }, (_, i) => {
    // Even, unrepeating steps stand in for chance, so that every build gives the same file.
    const [across, up, spin] = [(i * 0.7549) % 1, (i * 0.5698) % 1, (i * 0.3247) % 1];
    const [x, y] = [from[0] + (across - 0.5) * spread[0], from[1] - (0.35 + up * 0.65) * spread[1]];
    const begin = start + Math.round(spin * 10);
    const peak = begin + 34 + Math.round(up * 14);
    const scrap = i % 4 === 0 ? circle(0, 0, 5, scrapInks[i % 6]) : rect(-6, -4, 12, 8, scrapInks[i % 6], 2);
    return {
      name: `scrap ${i + 1}`,
      shapes: svgShapes(scrap),
      motion: {
        position: [
          [begin, from],
          [peak, [x, y]],
          [frames, [x + (spin - 0.5) * 90, y + spread[1] * 0.75]],
        ],
        turn: [
          [begin, 0],
          [frames, (spin - 0.5) * 1400],
        ],
        opacity: [
          [begin - 1, 0],
          [begin, 100],
          [frames - 22, 100],
          [frames - 2, 0],
        ],
      },
    };
  });
}

const pop = (frame: number, size = 100) =>
  [
    [frame, [0, 0]],
    [frame + 16, [size * 1.15, size * 1.15]],
    [frame + 26, [size, size]],
  ] as [number, number[]][];

const joined = animation('joined', [390, 844], 180, [
  ...confetti(44, [195, 520], [430, 520], 4, 178),
  ...(
    [
      [-84, 12, 24],
      [0, -16, 14],
      [84, 12, 34],
    ] as const
  ).map(
    ([x, y, frame], i): Layer => ({
      name: `star ${i + 1}`,
      shapes: svgShapes(star()),
      motion: {
        position: [195 + x, 330 + y],
        scale: pop(frame, i === 1 ? 230 : 160),
        turn: [
          [frame, -40],
          [frame + 26, 0],
        ],
        opacity: [
          [150, 100],
          [176, 0],
        ],
      },
    }),
  ),
]);

/** A strip twice as long as the picture that moves by its period, so that the loop has no seam. */
const passing = (name: string, y: number, period: number, strip: string): Layer => ({
  name,
  shapes: svgShapes(group(strip, at(period, 0, strip), at(2 * period, 0, strip))),
  motion: {
    position: [
      [0, [0, y]],
      [120, [-period, y]],
    ],
  },
  linear: true,
});

const hub = group(
  circle(0, 0, 11, ink.baseBrown),
  circle(0, 0, 5.5, ink.baseTint),
  stroke('M-4 0H4M0 -4V4', ink.baseBrown, 1.6),
);

const wheel = (x: number): Layer => ({
  name: 'wheel',
  shapes: svgShapes(hub),
  motion: {
    position: [x, 149],
    turn: [
      [0, 0],
      [120, 720],
    ],
  },
  linear: true,
});

const tripBuilding = animation('trip building', [320, 180], 120, [
  passing('clouds', 44, 320, group(at(60, 0, cloud(ink.mist)), at(206, 14, cloud(ink.mist), 0.8))),
  passing(
    'far hills',
    160,
    320,
    group(
      ground(
        [
          [0, -34],
          [80, -52],
          [180, -30],
          [250, -48],
          [320, -34],
        ],
        0,
        ink.sage,
      ),
      at(
        60,
        -42,
        pines(
          [
            [0, 30],
            [14, 40],
            [28, 28],
          ],
          farTree,
        ),
      ),
      at(
        226,
        -40,
        pines(
          [
            [0, 34],
            [15, 26],
          ],
          farTree,
        ),
      ),
    ),
  ),
  passing(
    'trees',
    160,
    640,
    group(
      ...[30, 150, 290, 350, 470, 590].map((x, i) =>
        at(
          x,
          -8,
          pines(
            [
              [0, 62 + (i % 3) * 14],
              [24, 48],
            ],
            dayTree,
          ),
        ),
      ),
    ),
  ),
  { name: 'road', shapes: svgShapes(rect(0, 152, 320, 18, ink.baseGray, 9)) },
  passing(
    'lane marks',
    164,
    320,
    group(...Array.from({ length: 8 }, (_, i) => rect(i * 40, -1, 20, 2.4, ink.cream, 1.2))),
  ),
  {
    name: 'motor home',
    shapes: svgShapes(rv()),
    motion: {
      position: [
        [0, [160, 160]],
        [20, [160, 158.5]],
        [40, [160, 160]],
        [60, [160, 158]],
        [80, [160, 160]],
        [100, [160, 158.5]],
        [120, [160, 160]],
      ],
    },
  },
  wheel(114),
  wheel(206),
]);

const wave = (index: number): Layer => ({
  name: `wave ${index + 1}`,
  shapes: svgShapes(
    stroke(
      `M${-34 - index * 17} -${28 + index * 11}A${48 + index * 20} ${48 + index * 20} 0 0 1 ${34 + index * 17} -${28 + index * 11}`,
      ink.accentsTeal,
      6,
    ),
  ),
  motion: {
    position: [126, 76],
    opacity: [
      [0, 15],
      [14 + index * 14, 15],
      [26 + index * 14, 100],
      [80, 100],
      [100, 15],
      [120, 15],
    ],
  },
});

const dial = group(
  stroke('M-70 0A70 70 0 0 1 -38 -58.8', ink.baseTerracotta, 15),
  stroke('M-22 -66.5A70 70 0 0 1 22 -66.5', ink.accentsGold, 15),
  stroke('M38 -58.8A70 70 0 0 1 70 0', ink.accentsTeal, 15),
);

const speedTest = animation('speed test', [252, 205], 120, [
  { name: 'ground', shapes: svgShapes(fade(0.7, ellipse(126, 184, 108, 14, ink.mist))) },
  wave(0),
  wave(1),
  { name: 'dial', shapes: svgShapes(dial), motion: { position: [126, 168] } },
  {
    name: 'needle',
    shapes: svgShapes(path('M-5.5 0L0 -52L5.5 0z', ink.baseBrown)),
    motion: {
      position: [126, 168],
      turn: [
        [0, -76],
        [34, 18],
        [48, -6],
        [78, 66],
        [88, 56],
        [120, -76],
      ],
    },
  },
  {
    name: 'hub',
    shapes: svgShapes(group(circle(126, 168, 10, ink.baseBrown), circle(126, 168, 4, ink.cream))),
  },
]);

const thanks = animation('thanks', [351, 266], 150, [
  {
    name: 'ground',
    shapes: svgShapes(ellipse(0, 0, 160, 20, ink.sage)),
    motion: {
      position: [175, 236],
      scale: [
        [0, [0, 100]],
        [18, [100, 100]],
      ],
    },
  },
  {
    name: 'trees',
    shapes: svgShapes(
      pines([
        [-138, 84],
        [-112, 112],
        [128, 104],
        [150, 76],
      ]),
    ),
    motion: {
      position: [175, 234],
      scale: [
        [6, [100, 0]],
        [24, [100, 106]],
        [32, [100, 100]],
      ],
    },
  },
  { name: 'tent', shapes: svgShapes(tent()), motion: { position: [112, 238], scale: pop(14, 92) } },
  { name: 'fire', shapes: svgShapes(campfire()), motion: { position: [196, 240], scale: pop(24, 74) } },
  {
    name: 'camper',
    shapes: svgShapes(person(looks.hiker, arms.up)),
    motion: {
      position: [
        [26, [258, 240]],
        [48, [258, 240]],
        [60, [258, 222]],
        [72, [258, 240]],
        [84, [258, 224]],
        [96, [258, 240]],
      ],
      scale: pop(26, 106),
    },
  },
  { name: 'check', shapes: svgShapes(check()), motion: { position: [175, 74], scale: pop(40, 200) } },
  // None of them may leave the picture, which would cut it off.
  ...confetti(26, [175, 90], [240, 80], 46, 148),
]);

export const animations = {
  joined,
  trip_building: tripBuilding,
  field_report_test: speedTest,
  field_report_thanks: thanks,
};
