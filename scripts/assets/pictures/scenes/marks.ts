import { mdi } from '../../icons/shapes';
import { ink } from '../ink';
import { symbol } from '../pins';
import { at, boxPath, circle, clip, fade, group, path, rect, text } from '../svg';
import { star } from '../things';
import type { Pictures } from './Pictures';

const wordLogo = (color: string) =>
  group(
    at(12, 16, symbol('quarvel', 28, color)),
    text(26, 22.5, 'Quarvel', { size: 18.5, fill: color, font: 'CooperLtBT', anchor: 'start' }),
  );

const markLogo = (color: string) => at(51, 16, symbol('quarvel', 31, color));

const orvoLetters = (width: number, fill: string) =>
  at(-width / 2, (-12 * width) / 48, path(orvoOutline, fill), width / 48);

const orvoOutline = symbol('orvo', 24).match(/ d="([^"]+)"/)?.[1] ?? '';

const orvoPill = group(
  `<linearGradient id="orvo"><stop offset="0" stop-color="${ink.strongRed}"/><stop offset="0.75" stop-color="${ink.baseOrange}"/></linearGradient>`,
  path(boxPath(0.5, 1.5, 34, 17, 8.5), 'url(#orvo)'),
  at(17.6, 10, orvoLetters(25, ink.baseWhite)),
);

const googleArc = (d: string, color: string) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="4"/>`;

const googleLetter = group(
  googleArc('M18.4 6.6A8.3 8.3 0 0 0 4.9 7.7', '#ea4335'),
  googleArc('M4.9 7.6A8.3 8.3 0 0 0 4.9 16.4', '#fbbc05'),
  googleArc('M4.8 16.2A8.3 8.3 0 0 0 17.5 18.2', '#34a853'),
  path('M12 10H22.2Q23 16 18.9 19.6L16.1 16.8Q17.5 15.7 18 14H12z', '#4285f4'),
);

/** A seal with a waved rim, 68 x 72. */
function seal(fill: string, rim: string, content: string): string {
  const petals = Array.from({ length: 16 }, (_, i) => {
    const angle = (i * Math.PI) / 8;
    return circle(34 + 27 * Math.cos(angle), 36 + 27 * Math.sin(angle), 6.6, rim);
  });
  return group(...petals, circle(34, 36, 29, rim), circle(34, 36, 24, fill), content);
}

const percent = (fill: string) => text(34, 46, '%', { size: 28, fill });

const quietScene = group(
  rect(0, 0, 86, 100, ink.baseTint, 8),
  clip(
    boxPath(0, 0, 86, 100, 8),
    group(
      path('M-6 78L28 40L46 62L58 50L94 86V104H-6z', ink.baseGrayMedium),
      path('M0 84Q40 72 90 86V104H0z', '#d3d8df'),
    ),
  ),
);

const placeWithout = (sign: string) => group(quietScene, circle(43, 48, 25, ink.baseWhite), at(43, 48, sign));

const user = group(
  rect(0, 0, 96, 96, ink.sage),
  rect(41, 54, 14, 18, '#b9d0c6'),
  path('M10 100Q12 66 48 66T86 100z', ink.pine),
  circle(48, 42, 17, ink.mist),
  path('M31 38Q31 18 48 18T65 38z', ink.pineDark),
  rect(24, 35, 48, 6, ink.pineDark, 3),
);

const mark = (width: number, height: number, content: string) => ({ width, height, content });

export const marks: Pictures = {
  quarvel_logo_brown: mark(102, 32, wordLogo(ink.baseBrown)),
  quarvel_logo_white: mark(102, 32, wordLogo(ink.baseWhite)),
  brown_quarvel_logo: mark(102, 32, markLogo(ink.baseBrown)),
  white_quarvel_logo: mark(102, 32, markLogo(ink.baseWhite)),
  icon_apple: mark(24, 24, path(mdi('apple').pathData, ink.black)),
  icon_facebook: mark(
    24,
    24,
    group(circle(12, 12, 9, ink.baseWhite), at(12, 12, symbol('facebook', 24, '#1877f2'))),
  ),
  google_icon: mark(24, 24, googleLetter),
  icon_play_button: mark(
    33,
    33,
    group(
      fade(0.6, circle(16.5, 16.5, 16, ink.baseBlack)),
      path(
        'M13 9.5L24.5 16.5L13 23.5z',
        ink.baseWhite,
        `stroke="${ink.baseWhite}" stroke-width="1.5" stroke-linejoin="round"`,
      ),
    ),
  ),
  icon_cloud_checked_fill: mark(32, 32, at(16, 16, symbol('downloaded', 32, ink.interactionPrimary))),
  icon_user: mark(96, 96, user),
  orvo_pill: mark(35, 20, orvoPill),
  orvo_branding_text_white: mark(
    80,
    14,
    group(at(9, 7, symbol('quarvel', 14, ink.baseWhite)), at(46, 7, orvoLetters(54, ink.baseWhite))),
  ),
  tacoma_logo: mark(
    73,
    20,
    group(
      path('M2 16L10 4L15 11L18 8L24 16z', ink.baseGray),
      text(27, 14, 'PARTNER', { size: 9, fill: ink.baseGray, anchor: 'start' }),
    ),
  ),
  discount_partner: mark(68, 72, seal(ink.accentsTeal, ink.pineDark, percent(ink.baseWhite))),
  premium_discount_partner: mark(
    68,
    72,
    seal(
      ink.strongRed,
      ink.accentsGold,
      group(
        percent(ink.baseWhite),
        ...[20, 34, 48].map((x) => at(x, x === 34 ? 19 : 22, star(ink.accentsGold), 0.16)),
      ),
    ),
  ),
  placeholder_water: mark(86, 100, placeWithout(symbol('water_hookups_available', 32, ink.baseGrayMedium))),
  placeholder_dump: mark(86, 100, placeWithout(symbol('sanitary_dump_available', 30, ink.baseGrayMedium))),
  placeholder_parking: mark(86, 100, placeWithout(text(0, 11, 'P', { size: 32, fill: ink.baseGrayMedium }))),
};
