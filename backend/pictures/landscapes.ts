/*
 * Builds the land of a scene as SVG text, with one recipe per scenery. A recipe draws from the
 * shared random source, colours its shapes by nearness and light, and joins them from far to near,
 * because later SVG elements paint over earlier ones. It also hands back the line on which
 * drawScene then places the camp. The random source is shared state: an added, dropped or moved
 * draw shifts the draws after it, the camp's included, and so changes the picture that a name
 * gives.
 */
import type { Scenery } from '../data/towns';
import type { Random } from '../random';
import { mix } from './color';
import type { Light } from './light';
import { broadleaf, grass, ground, HEIGHT, type Ridge, rollingRidge, treeLine, WIDTH } from './shapes';
import type { SunPlace } from './sky';

export interface Landscape {
  svg: string;
  /** The line that a camp stands on. */
  floor: Ridge;
  /** Where on it, when not anywhere in the middle. */
  campX?: number;
}

/**
 * What a recipe works from. y grows downwards, so horizon - 90 lies above the horizon and horizon
 * + 60 below it.
 */
interface Setting {
  random: Random;
  light: Light;
  horizon: number;
  sun: SunPlace;
}

/** A colour of the land: far things fade into the haze, and the light tints all. */
const land = ({ haze, tint, shade }: Light, color: string, nearness: number) =>
  mix(mix(haze, color, nearness), tint, shade * (0.35 + nearness * 0.65));

/**
 * Each mountain is three paths on top of each other: the whole body, a lighter right face, and the
 * snow. The feet end in a flat cut, so callers must paint land over them.
 */
function peaks({ random, light, horizon }: Setting, color: string): string {
  const count = random.int(3, 5);
  return Array.from({ length: count }, (_, index) => {
    // Each peak stays in its own slot, so they cannot bunch up: with 4 peaks a slot is 300 wide,
    // and the second summit falls between 345 and 555.
    const x = ((index + random.between(0.15, 0.85)) / count) * WIDTH;
    const height = random.between(140, 245);
    const half = height * random.between(0.95, 1.35);
    const top = horizon - height;
    const base = horizon + 60;
    const jag = (t: number) => random.between(-14, 14) * t;
    // The edge between the dark and the lit face. The sideways shift grows with t, so the edge
    // starts near the summit and wanders more towards the base.
    const spine = [0.2, 0.42, 0.66, 1].map(
      (t) => [x + random.between(-22, 30) * t, top + (base - top) * t] as const,
    );
    const line = spine.map(([px, py]) => `L${px.toFixed(0)} ${py.toFixed(0)}`).join('');
    // Listed from the foot upwards, because the body's path has just reached the left foot and Z
    // closes it at the summit.
    const left = [0.75, 0.5, 0.25]
      .map((t) => `L${(x - half * t + jag(1)).toFixed(0)} ${(top + (base - top) * t + jag(1)).toFixed(0)}`)
      .join('');
    const body = land(light, color, 0.42);
    const lit = mix(body, '#ffffff', light.name === 'night' ? 0.06 : 0.16);
    const snowLine = height * random.between(0.28, 0.45);
    // The share of the slope above the snow line, which puts the ends of the snow on the straight
    // slopes. With height 200, base - top is 260; a snow line at 78 gives 0.3, so a half width of
    // 220 makes the snow reach 66 to each side.
    const s = snowLine / (base - top);
    // The small relative steps zigzag from right to left over 1.43 of the 2 half widths, and the
    // last absolute point covers the rest.
    const snow = `M${x.toFixed(0)} ${top.toFixed(0)}L${(x + half * s).toFixed(0)} ${(top + snowLine).toFixed(0)}l${(-half * s * 0.35).toFixed(0)} -12l${(-half * s * 0.3).toFixed(0)} 26l${(-half * s * 0.4).toFixed(0)} -24l${(-half * s * 0.38).toFixed(0)} 28L${(x - half * s).toFixed(0)} ${(top + snowLine).toFixed(0)}Z`;
    return (
      `<path d="M${x.toFixed(0)} ${top.toFixed(0)}L${(x + half).toFixed(0)} ${base.toFixed(0)}H${(x - half).toFixed(0)}${left}Z" fill="${body}"/>` +
      `<path d="M${x.toFixed(0)} ${top.toFixed(0)}${line}H${(x + half).toFixed(0)}Z" fill="${lit}"/>` +
      `<path d="${snow}" fill="${mix('#ffffff', light.tint, light.shade * 0.7)}" opacity="0.92"/>`
    );
  }).join('');
}

/** Hills one behind the other, each with its trees. */
function wooded(setting: Setting, color: string, from: number, to: number, layers: number): Landscape {
  const { random, light } = setting;
  let svg = '';
  // Holds only when there are no layers; otherwise the loop leaves the nearest ridge here for the
  // caller.
  let floor: Ridge = () => to;
  for (let layer = 0; layer < layers; layer += 1) {
    // Runs up to exactly 1, so the last ridge lies around `to`. From 310 to 570 in 4 layers, the
    // ridges lie around 375, 440, 505 and 570.
    const depth = (layer + 1) / layers;
    floor = rollingRidge(random, from + (to - from) * depth, 34 - depth * 16);
    const fill = land(light, color, 0.35 + depth * 0.6);
    // Trees and hill share one fill, and the hill comes second, so the feet of the trees merge
    // into it.
    svg +=
      treeLine(random, floor, fill, { height: 26 + depth * 92, gap: 12 + depth * 26 }) + ground(floor, fill);
  }
  return { svg, floor };
}

/** Dark trees at the sides that frame the view. */
function frame({ random, light }: Setting, floor: Ridge, color: string): string {
  const fill = land(light, color, 1);
  // 0 gives trees on the left only, 1 on the right only, anything else on both sides.
  const side = random.int(0, 2);
  const options = { height: 330, gap: 74 };
  return (
    (side !== 1 ? treeLine(random, (x) => floor(x) + 70, fill, { ...options, from: -30, to: 170 }) : '') +
    (side !== 0 ? treeLine(random, (x) => floor(x) + 70, fill, { ...options, from: WIDTH - 170 }) : '')
  );
}

/** Still water that mirrors the sky, with a path of light below the sun. */
function water({ random, light, sun }: Setting, top: number, bottom: number, fill = 'url(#water)'): string {
  let glints = '';
  for (let index = 0; index < 46; index += 1) {
    // The power pulls values towards 0, so glints crowd near the far edge: 0.5 becomes about 0.38.
    const t = random.next() ** 1.4;
    const y = top + 6 + (bottom - top - 6) * t;
    const width = random.between(14, 60) * (0.5 + t);
    // About six in ten glints lie below the sun, in a band that widens from 50 to 150 on either
    // side as it comes nearer. The others fall anywhere.
    const x =
      (random.chance(0.6) ? sun.x + random.between(-50, 50) * (1 + t * 2) : random.between(0, WIDTH)) -
      width / 2;
    glints += `M${x.toFixed(0)} ${y.toFixed(0)}h${width.toFixed(0)}`;
  }
  // The default fill refers to the gradient with the id "water" that drawScene defines, so the
  // result needs those defs in the same SVG.
  return `<rect x="-20" y="${top.toFixed(0)}" width="${WIDTH + 40}" height="${(bottom - top).toFixed(0)}" fill="${fill}"/><path d="${glints}" stroke="${light.sun}" stroke-width="2.5" stroke-linecap="round" opacity="0.5"/>`;
}

/**
 * The nearest ground: a gentle ridge with short grass, whose colour is the ground's with a quarter
 * of the sun's mixed in.
 */
const meadow = (setting: Setting, y: number, color: string): Landscape => {
  const { random, light } = setting;
  const floor = rollingRidge(random, y, 12);
  const fill = land(light, color, 0.95);
  const blades = grass(random, floor, mix(fill, light.sun, 0.25), 20, 160);
  return { svg: ground(floor, fill) + blades, floor };
};

const landscapes: Record<Scenery, (setting: Setting) => Landscape> = {
  mountain: (setting) => {
    const hills = wooded(setting, '#1a4e3d', setting.horizon + 20, setting.horizon + 120, 2);
    const front = meadow(setting, 640, '#6c9a58');
    // A flat strip from just below the horizon downwards. It covers the cut feet of the peaks,
    // which reach 60 below the horizon.
    const foot = ground(() => setting.horizon + 18, land(setting.light, '#1a4e3d', 0.5));
    const svg =
      peaks(setting, '#4d6a78') + foot + hills.svg + front.svg + frame(setting, front.floor, '#153a30');
    return { svg, floor: front.floor };
  },
  forest: (setting) => {
    const hills = wooded(setting, '#1a4e3d', setting.horizon - 90, setting.horizon + 170, 4);
    const front = meadow(setting, 655, '#4f7f52');
    return { svg: hills.svg + front.svg + frame(setting, front.floor, '#12332a'), floor: front.floor };
  },
  lake: (setting) => {
    const { random, horizon } = setting;
    const behind = random.chance(0.5) ? peaks(setting, '#5a7684') : '';
    const hills = wooded(setting, '#1f5a48', horizon - 60, horizon + 14, 2);
    const shore = meadow(setting, 668, '#5d8757');
    // Ends at 700, behind the shore: that ridge strays at most about 18 from 668, so the lower
    // edge of the water never shows.
    const surface = water(setting, horizon + 34, 700);
    return {
      svg: behind + hills.svg + surface + shore.svg + frame(setting, shore.floor, '#153a30'),
      floor: shore.floor,
    };
  },
  river: (setting) => {
    const { random, light, horizon } = setting;
    const hills = wooded(setting, '#2b665b', horizon - 50, horizon + 60, 3);
    // Starts at the same height as the river's far end, so the bed opens right at the edge of the
    // plain.
    const plain = ground(() => horizon + 62, land(light, '#7fa05f', 0.85));
    const turn = random.between(-200, 200);
    const x = 600 + turn;
    // Down one side and back up the other: 16 wide at the far end and 540 at the bottom, which
    // gives the depth.
    const bed = `M${x} ${horizon + 62}C${x + 190} ${horizon + 120} ${x - 420} ${horizon + 170} ${x - 170} ${HEIGHT}H${x + 370}C${x + 60} ${horizon + 190} ${x + 400} ${horizon + 110} ${x + 16} ${horizon + 62}Z`;
    // Grassy banks round off both lower corners.
    const bank = (at: number) => {
      // 0 at either side of the picture and 1 from 380 inwards. The bank stands at 780 at the
      // sides, about 797 at x = 190, and sinks to 910, below the picture, in the middle.
      const inwards = Math.min(at, WIDTH - at) / 380;
      return inwards >= 1 ? HEIGHT + 20 : HEIGHT + 20 - 130 * Math.sqrt(1 - Math.max(0, inwards) ** 2);
    };
    const leaf = land(light, '#3d7a4c', 0.95);
    const trunk = land(light, '#4b3a2c', 1);
    const trees = [60, 190, 1030, 1150]
      .map((at) =>
        broadleaf(random, at, 660 + random.between(-40, 10), random.between(190, 300), leaf, trunk),
      )
      .join('');
    const front =
      ground(bank, land(light, '#5a8350', 1)) + grass(random, bank, land(light, '#86a860', 1), 34, 260);
    return {
      svg: `${hills.svg}${plain}<path d="${bed}" fill="url(#water)"/>${trees}${front}`,
      // Flat, unlike the other floors. The camp goes to the side that the river leaves wider: a
      // turn of 100 puts the river at 700 and the camp at 330.
      floor: () => horizon + 150,
      campX: turn > 0 ? x - 370 : x + 400,
    };
  },
  coast: (setting) => {
    const { random, light, horizon } = setting;
    const sea = water(setting, horizon, 640);
    // 1 puts the headland on the right, -1 on the left.
    const head = random.chance(0.5) ? 1 : -1;
    // Rolls around 0, since it is added to the headland's height and is not a line of its own.
    const cliff = rollingRidge(random, 0, 10, 6);
    const rise = (x: number) => {
      // Below 0 on the open side, then up to 1 at the picture's edge. The full rise of 120 is
      // reached at about 0.59, which is x = 961 on the right.
      const t = head > 0 ? (x - 620) / 580 : (580 - x) / 580;
      return t <= 0
        ? horizon + 16
        : Math.min(horizon + 16, horizon + 14 - 120 * Math.min(1, t * 1.7) ** 0.6 + cliff(x));
    };
    // The bottom equals the height that `rise` gives on the open side and never goes below, so the
    // shape has no thickness there and the sea stays visible.
    const headland = ground(rise, land(light, '#4c6b5d', 0.62), horizon + 16);
    const beach = rollingRidge(random, 600, 14);
    // A whole ground 13 higher than the beach. The sand painted after it hides all but that strip.
    const foam = `<g opacity="0.75">${ground((x) => beach(x) - 13, mix('#ffffff', light.tint, light.shade * 0.7))}</g>`;
    const sand = land(light, '#e9cfa2', 0.97);
    const dune = rollingRidge(random, 735, 26);
    const blades = grass(random, dune, land(light, '#7d9160', 1), 62, 230);
    return {
      svg: sea + headland + foam + ground(beach, sand) + ground(dune, mix(sand, '#8d7348', 0.18)) + blades,
      floor: (x) => beach(x) + 70,
    };
  },
  desert: (setting) => {
    const { random, light, horizon } = setting;
    let svg = '';
    for (let layer = 0; layer < 3; layer += 1) {
      const nearness = 0.35 + layer * 0.2;
      const base = horizon + layer * 26;
      let path = '';
      for (let x = random.between(-200, 60); x < WIDTH; x += random.between(240, 420)) {
        const [width, height] = [random.between(110, 300), random.between(70, 190) * (1 - layer * 0.18)];
        // The extra 40 on the way up makes up for the start below the base, so the top lies a full
        // height above it. The way down ends lower than the start, where the ground painted next
        // hides it.
        path += `M${x.toFixed(0)} ${base + 40}l${(width * 0.2).toFixed(0)} ${(-height * 0.55).toFixed(0)}l8 ${(-height * 0.45 - 40).toFixed(0)}l${(width * 0.34).toFixed(0)} ${random.int(-7, 7)}l${(width * 0.26).toFixed(0)} ${random.int(-4, 8)}l9 ${(height * 0.42).toFixed(0)}l${(width * 0.24).toFixed(0)} ${(height * 0.7 + 40).toFixed(0)}Z`;
      }
      const fill = land(light, ['#b8654a', '#c0623d', '#a84f30'][layer] as string, nearness);
      svg += `<path d="${path}" fill="${fill}"/>${ground(rollingRidge(random, base + 20, 8), fill)}`;
    }
    const floor = rollingRidge(random, 610, 20);
    const sand = land(light, '#dd9a62', 0.95);
    const brush = Array.from({ length: 26 }, () => {
      const x = random.between(0, WIDTH);
      // The power gathers the bushes towards the far edge of the sand, and the size below grows
      // with y, from 7 at 600 to 26 at 790.
      const y = floor(x) + random.next() ** 1.5 * 190 + 6;
      const size = 7 + (y - 600) * 0.1;
      return `<path d="M${(x - size * 1.6).toFixed(0)} ${y.toFixed(0)}q${(size * 0.3).toFixed(0)} ${(-size * 1.7).toFixed(0)} ${(size * 1.5).toFixed(0)} ${(-size * 1.5).toFixed(0)}q${(size * 1.3).toFixed(0)} ${(size * 0.1).toFixed(0)} ${(size * 1.7).toFixed(0)} ${(size * 1.5).toFixed(0)}Z"/>`;
    }).join('');
    return {
      svg: `${svg}${ground(floor, sand)}<g fill="${land(light, '#6f7d52', 0.95)}">${brush}</g>`,
      floor: (x) => floor(x) + 62,
    };
  },
  prairie: (setting) => {
    const { random, light, horizon } = setting;
    let svg = '';
    let floor: Ridge = () => 640;
    const fields = ['#9fae6a', '#c2b164', '#8a9f56', '#a9984e'];
    for (const [layer, color] of fields.entries()) {
      // Each field starts 62 nearer than the last: 410, 472, 534 and 596 for a horizon of 400. The
      // last ridge stays in `floor` for the tree, the grass and the camp.
      floor = rollingRidge(random, horizon + 10 + layer * 62, 26);
      svg += ground(floor, land(light, color, 0.5 + layer * 0.15));
    }
    const x = random.between(150, 1050);
    const tree = broadleaf(
      random,
      x,
      floor(x) - 55,
      150,
      land(light, '#47683f', 0.85),
      land(light, '#4b3a2c', 0.9),
    );
    return {
      svg: svg + tree + grass(random, (at) => floor(at) + 130, land(light, '#d8c47a', 0.95), 70, 320),
      floor: (at) => floor(at) + 50,
    };
  },
};

/**
 * The setting's random source moves on with each call, so a second call with the same setting
 * draws something else.
 */
export const drawLandscape = (scenery: Scenery, setting: Setting): Landscape => landscapes[scenery](setting);
