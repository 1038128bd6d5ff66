import { campfire, car, rv, signpost, tent } from '../camp';
import { ink } from '../ink';
import { landscape, vignette } from '../landscape';
import { bush, dayTree, pine, pines } from '../nature';
import { arms, looks, person } from '../people';
import { at, circle, clip, ellipse, fade, group, path, rect, stroke, text } from '../svg';
import { check, confetti, map, pin, plate, route, signalBars } from '../things';
import type { Pictures } from './Pictures';

/** A road winding from the foreground to the hills, 120 wide at its foot. */
const road = group(
  path(
    'M-60 0C-30 -34 62 -30 40 -54C26 -70 -22 -62 -10 -84L-4 -84C-8 -68 52 -72 66 -50C84 -22 40 -16 60 0z',
    ink.baseGray,
  ),
  stroke('M2 -3C20 -28 66 -32 50 -54C38 -68 -10 -64 -7 -82', ink.cream, 1.8, 'stroke-dasharray="6 6"'),
);

const offlineMapsBanner = group(
  vignette(172, 152, 'day'),
  at(86, 96, map(), 0.86),
  at(64, 92, pin(), 0.86),
  at(118, 108, plate(ink.accentsTeal, stroke('M0 -9V6M-7 -1L0 6L7 -1M-8 11H8', ink.baseWhite, 3.5)), 1.05),
);

const tripsBanner = group(
  vignette(172, 165, 'dusk', at(96, 165, road, 1.05)),
  at(66, 143, rv(), 0.6),
  at(138, 142, signpost([28, -26]), 0.66),
);

const tripPlanner = group(
  vignette(270, 210, 'day'),
  at(134, 126, map(route('M-54 22C-40 -18 -8 34 16 2S40 -10 54 -22')), 1.22),
  at(68, 153, pin(ink.accentsTeal), 0.84),
  at(154, 129, pin(ink.accentsGold), 0.84),
  at(200, 99, pin(), 1.3),
  at(74, 192, rv(), 0.62),
  at(226, 192, person({ ...looks.traveller, pack: true }, arms.wave), 0.9),
);

const tripTaDah = group(
  at(50, 31, confetti(96, 56, 26)),
  at(50, 58, car({ paint: ink.baseTerracotta, dark: ink.coralDark }), 0.74),
  at(46, 24, group(rect(-16, -6, 30, 7, ink.wood, 2), rect(-10, -11, 18, 5, ink.accentsTeal, 2))),
);

/** Streets, woods and water as a map shows them, filling w x h. */
const mapSheet = (w: number, h: number) =>
  group(
    rect(0, 0, w, h, '#eef0e2'),
    path(`M0 ${h * 0.1}Q${w * 0.2} 0 ${w * 0.34} ${h * 0.3}T${w * 0.24} ${h * 0.8}L0 ${h}z`, '#cfe4cb'),
    path(`M${w * 0.62} 0Q${w * 0.7} ${h * 0.3} ${w * 0.86} ${h * 0.34}T${w} ${h * 0.6}V0z`, '#cfe4cb'),
    path(`M${w * 0.5} ${h}Q${w * 0.56} ${h * 0.74} ${w * 0.7} ${h * 0.8}T${w * 0.9} ${h}z`, ink.water),
    stroke(
      `M${w * 0.7} ${h * 0.82}Q${w * 0.6} ${h * 0.5} ${w * 0.72} ${h * 0.3}T${w * 0.66} 0`,
      ink.water,
      4,
    ),
    stroke(
      `M0 ${h * 0.4}Q${w * 0.3} ${h * 0.5} ${w * 0.48} ${h * 0.34}T${w} ${h * 0.2}M${w * 0.4} 0V${h}M${w * 0.14} 0L${w * 0.22} ${h}M${w * 0.84} 0L${w * 0.92} ${h}M0 ${h * 0.84}L${w} ${h * 0.7}`,
      ink.baseWhite,
      4,
    ),
  );

const numberedPin = (number: string) =>
  group(pin(ink.pineDark, ink.pineDark), text(0, -20, number, { size: 14, fill: ink.baseWhite }));

const tripsPreview = group(
  mapSheet(326, 160),
  stroke('M40 122C78 96 84 44 132 62S196 128 238 92S272 44 288 46', ink.baseBrown, 7),
  stroke('M40 122C78 96 84 44 132 62S196 128 238 92S272 44 288 46', ink.baseBlue, 4.5),
  at(40, 122, numberedPin('1')),
  at(132, 62, numberedPin('2')),
  at(206, 108, numberedPin('3')),
  at(288, 46, pin(), 1),
);

const benefitsTrips = group(
  landscape(335, 171, 'dusk'),
  at(196, 171, road, 1.25),
  at(94, 152, rv(), 0.86),
  at(292, 152, signpost(), 0.82),
);

const freeCamping = group(
  landscape(335, 171, 'day'),
  at(104, 148, tent(), 0.86),
  at(196, 150, campfire(), 0.66),
  at(262, 150, car({ paint: ink.baseTerracotta, dark: ink.coralDark }), 0.9),
  at(
    176,
    66,
    group(
      rect(-42, -21, 84, 42, ink.baseWhite, 21),
      rect(-38, -17, 76, 34, ink.accentsTeal, 17),
      text(0, 7, 'FREE', { size: 20, fill: ink.baseWhite, spacing: 1 }),
    ),
  ),
);

const driveTime = group(
  mapSheet(335, 171),
  fade(
    0.22,
    path('M84 82C88 34 140 18 178 26S262 30 264 78S226 150 172 148S80 134 84 82z', ink.baseTerracotta),
  ),
  stroke('M84 82C88 34 140 18 178 26S262 30 264 78S226 150 172 148S80 134 84 82z', ink.baseTerracotta, 3.5),
  at(172, 98, plate(ink.pineDark, at(0, 8, car({ paint: ink.cream, dark: ink.sand }), 0.3), 22)),
  ...(
    [
      [122, 70],
      [216, 66],
      [206, 128],
      [138, 132],
    ] as const
  ).map(([x, y]) => at(x, y, pin(), 0.66)),
  at(
    298,
    36,
    group(
      circle(0, 0, 22, ink.baseWhite),
      circle(0, 0, 18, ink.baseBrown),
      circle(0, 0, 14.5, ink.cream),
      stroke('M0 -9V0L7 4', ink.baseBrown, 2.6),
    ),
  ),
);

const tile = 'M0 -30L84 0L0 30L-84 0z';
const layer = (y: number, fill: string, content = '') =>
  at(0, y, group(fade(0.2, at(0, 5, path(tile, ink.forestDark))), path(tile, fill), clip(tile, content)));

const mapLayers = group(
  rect(0, 0, 335, 171, ink.mist),
  ellipse(168, 150, 150, 26, ink.sage),
  at(
    168,
    0,
    group(
      layer(
        134,
        '#eef0e2',
        group(stroke('M-84 10Q0 -22 84 8', ink.water, 7), stroke('M-40 -30L40 30', ink.baseWhite, 4)),
      ),
      layer(107, ink.layersBlm, path('M-84 -6Q-30 -20 -10 8T50 30H-84z', '#d8b06d')),
      layer(
        80,
        ink.layersUsfs,
        at(
          6,
          8,
          pines(
            [
              [-34, 24],
              [-18, 32],
              [0, 26],
              [18, 34],
              [36, 24],
            ],
            dayTree,
          ),
        ),
      ),
      layer(53, ink.accentsTeal),
      at(0, 61, signalBars(4, ink.baseWhite), 0.72),
    ),
  ),
  at(42, 150, pine(), 0.8),
  at(296, 152, pine(), 0.94),
  at(268, 152, pine(), 0.6),
);

const day = (index: number) => {
  const [x, y] = [-39 + (index % 5) * 19.5, -40 + Math.floor(index / 5) * 16];
  const booked = index > 5 && index < 9;
  return rect(x - 7, y - 5, 14, 11, booked ? ink.accentsTeal : ink.baseTint, 3);
};

const calendarSheet = group(
  rect(-54, -82, 108, 92, ink.baseWhite, 8),
  path('M-54 -58V-74A8 8 0 0 1 -46 -82H46A8 8 0 0 1 54 -74V-58z', ink.baseTerracotta),
  rect(-32, -90, 6, 16, ink.baseBrown, 3),
  rect(26, -90, 6, 16, ink.baseBrown, 3),
  ...Array.from({ length: 15 }, (_, i) => day(i)),
);

const bookings = group(
  landscape(335, 171, 'day'),
  at(118, 138, calendarSheet, 1.22),
  at(184, 136, check(), 1.05),
  at(258, 150, tent(), 0.78),
  at(28, 152, bush()),
);

const contestCard = (w: number, h: number) =>
  group(
    landscape(w, h, 'night'),
    at(w * 0.14, h * 0.92, tent({ lit: true }), h / 250),
    at(w * 0.84, h * 0.92, campfire(), h / 300),
  );

export const trips: Pictures = {
  offline_maps_banner: { width: 172, height: 152, content: offlineMapsBanner },
  trips_banner: { width: 172, height: 165, content: tripsBanner },
  trip_planner: { width: 270, height: 210, content: tripPlanner },
  trip_ta_dah: { width: 100, height: 62, content: tripTaDah },
  trips_preview: { width: 326, height: 160, content: tripsPreview },
  benefits_trips: { width: 335, height: 171, content: benefitsTrips },
  benefits_free_camping: { width: 335, height: 171, content: freeCamping },
  benefits_drive_time: { width: 335, height: 171, content: driveTime },
  benefits_map_layers: { width: 335, height: 171, content: mapLayers },
  benefits_bookings: { width: 335, height: 171, content: bookings },
  contest_background: { width: 430, height: 300, content: contestCard(430, 300) },
  contest_background_card: { width: 335, height: 151, content: contestCard(335, 151) },
};
