import type { Random } from '../random';
import { mix } from './color';
import type { Light } from './light';

const fabrics = ['#e57150', '#ffb94a', '#397c70', '#e07a1d', '#f8f6f4', '#3f8dcf', '#bd7731'];

interface Spot {
  x: number;
  y: number;
  /** 1 is about a quarter of the picture's height. */
  scale: number;
}

const place = ({ x, y, scale }: Spot, body: string) =>
  `<g transform="translate(${Math.round(x)} ${Math.round(y)}) scale(${scale.toFixed(2)})">${body}</g>`;

const isDark = (light: Light) => light.name === 'night' || light.name === 'dusk';

function tent(random: Random, light: Light, spot: Spot): string {
  const dark = isDark(light);
  const fabric = mix(random.pick(fabrics), light.tint, dark ? 0.25 : light.shade);
  const shaded = mix(fabric, '#1a2530', 0.32);
  const inside = dark ? '#ffdf9a' : mix(fabric, '#1a2530', 0.62);
  const glow = dark ? '<circle cx="0" cy="-40" r="190" fill="url(#lamp)"/>' : '';
  const shadow = '<ellipse cx="12" cy="2" rx="128" ry="9" fill="#0b1418" opacity="0.28"/>';
  if (random.chance(0.5)) {
    // A ridge tent seen from the front corner.
    return place(
      spot,
      `${glow}${shadow}<path d="M-100 0L-32 -112L92 -96L128 -4Z" fill="${shaded}"/><path d="M-100 0L-32 -112L36 0Z" fill="${fabric}"/><path d="M-54 0L-32 -88L-12 0Z" fill="${inside}"/><path d="M-32 -112L-32 -88M-100 0l-26 8M128 -4l24 9" stroke="${mix(fabric, '#ffffff', 0.4)}" stroke-width="2"/>`,
    );
  }
  return place(
    spot,
    `${glow}${shadow}<path d="M-112 0C-96 -64 -52 -104 4 -104C60 -104 100 -62 116 0Z" fill="${fabric}"/><path d="M4 -104C60 -104 100 -62 116 0H46C44 -48 30 -84 4 -104Z" fill="${shaded}"/><path d="M-46 0C-42 -40 -24 -66 -2 -70C18 -62 28 -36 30 0Z" fill="${inside}"/><path d="M-112 0C-80 -60 -30 -98 4 -104" stroke="${mix(fabric, '#ffffff', 0.45)}" stroke-width="3" fill="none"/>`,
  );
}

function trailer(random: Random, light: Light, spot: Spot): string {
  const dark = isDark(light);
  const body = mix('#f8f6f4', light.tint, light.shade * 0.75);
  const stripe = mix(
    random.pick(['#e57150', '#397c70', '#ffb94a', '#3f8dcf']),
    light.tint,
    light.shade * 0.6,
  );
  const glass = dark ? '#ffdf9a' : mix('#5f8fa0', light.tint, light.shade);
  const glow = dark ? '<circle cx="-10" cy="-70" r="230" fill="url(#lamp)"/>' : '';
  const tyre = '#1d2326';
  return place(
    spot,
    `${glow}<ellipse cx="0" cy="4" rx="180" ry="10" fill="#0b1418" opacity="0.3"/><path d="M-150 -18V-86C-150 -124 -128 -142 -92 -142H88C128 -142 150 -118 150 -80V-18Z" fill="${body}"/><path d="M-150 -62H150V-40H-150Z" fill="${stripe}"/><rect x="-122" y="-116" width="70" height="40" rx="9" fill="${glass}"/><rect x="62" y="-116" width="62" height="40" rx="9" fill="${glass}"/><path d="M-26 -18V-106q0 -10 10 -10h32q10 0 10 10V-18Z" fill="${mix(body, '#1a2530', 0.14)}"/><rect x="-14" y="-104" width="28" height="26" rx="5" fill="${glass}"/><path d="M-150 -22h-44l-14 10" stroke="${tyre}" stroke-width="6" fill="none"/><path d="M-40 -132l-22 46h136l14 -46Z" fill="${mix(stripe, '#ffffff', 0.25)}" opacity="0.92"/><circle cx="78" cy="-12" r="20" fill="${tyre}"/><circle cx="78" cy="-12" r="9" fill="${body}"/><circle cx="-84" cy="-12" r="20" fill="${tyre}"/><circle cx="-84" cy="-12" r="9" fill="${body}"/>`,
  );
}

function campfire(light: Light, spot: Spot): string {
  const stone = mix('#7c8083', light.tint, light.shade);
  const glow = `<circle cx="0" cy="-16" r="${isDark(light) ? 150 : 60}" fill="url(#lamp)"/>`;
  return place(
    spot,
    `${glow}<path d="M-26 2L22 -10M26 2L-22 -10" stroke="#4b3226" stroke-width="8" stroke-linecap="round"/><path d="M0 -62C20 -38 24 -24 16 -8H-16C-26 -24 -10 -34 0 -62Z" fill="#e07a1d"/><path d="M1 -40C11 -26 12 -16 8 -8H-8C-12 -18 -4 -24 1 -40Z" fill="#ffdf7e"/><g fill="${stone}"><ellipse cx="-32" cy="4" rx="11" ry="7"/><ellipse cx="-12" cy="8" rx="11" ry="7"/><ellipse cx="11" cy="8" rx="11" ry="7"/><ellipse cx="32" cy="4" rx="11" ry="7"/></g>`,
  );
}

function cabin(_random: Random, light: Light, spot: Spot): string {
  const wood = mix('#8a5a3a', light.tint, light.shade * 0.85);
  const roof = mix('#3d3b3b', light.tint, light.shade * 0.6);
  const pane = isDark(light) ? '#ffdf9a' : mix('#7fa3ad', light.tint, light.shade);
  const logs = [-22, -42, -62, -82].map((y) => `M-100 ${y}H100`).join('');
  return place(
    spot,
    `${isDark(light) ? '<circle cx="0" cy="-50" r="210" fill="url(#lamp)"/>' : ''}<path d="M-100 2V-96L0 -150L100 -96V2Z" fill="${wood}"/><path d="${logs}" stroke="${mix(wood, '#1a1512', 0.3)}" stroke-width="3"/><path d="M-122 -86L0 -160L122 -86L114 -74L0 -140L-114 -74Z" fill="${roof}"/><rect x="58" y="-172" width="20" height="44" fill="${roof}"/><rect x="-74" y="-70" width="42" height="36" fill="${pane}"/><rect x="34" y="-70" width="42" height="36" fill="${pane}"/><path d="M-18 2V-62H20V2Z" fill="${mix(wood, '#1a1512', 0.5)}"/>`,
  );
}

export const campDefs =
  '<radialGradient id="lamp"><stop offset="0" stop-color="#ffcf7a" stop-opacity="0.55"/><stop offset="0.5" stop-color="#ffb94a" stop-opacity="0.16"/><stop offset="1" stop-color="#ffb94a" stop-opacity="0"/></radialGradient>';

/** A tent, trailer or cabin with or without a fire; sometimes nothing but the land. */
export function drawCamp(random: Random, light: Light, spot: Spot): string {
  const draw = random.pick([tent, tent, tent, trailer, trailer, cabin, null, null]);
  if (!draw) return '';
  const main = draw(random, light, spot);
  const side = random.chance(0.5) ? 1 : -1;
  const fire = random.chance(isDark(light) ? 0.75 : 0.3)
    ? campfire(light, {
        x: spot.x + side * 225 * spot.scale,
        y: spot.y + 26 * spot.scale,
        scale: spot.scale * 0.8,
      })
    : '';
  return `${main}${fire}`;
}
