import type { GlyphName } from '../../../src/components/icon/glyphs';
import { glyphOutline } from '../icons/glyphOutline';
import { ink } from './ink';
import type { Picture } from './render';
import { at, circle, group, path, text } from './svg';

/** An icon of the app drawn in the given size around (0, 0). */
export const symbol = (name: GlyphName, size: number, fill: string = ink.baseWhite) =>
  at(-size / 2, -size / 2, path(glyphOutline(name).pathData, fill), size / 24);

const drop = 'M0 0C-4 -8 -15 -14 -15 -25A15 15 0 0 1 15 -25C15 -14 4 -8 0 0z';

/** A drop-shaped pin with a white rim, 32 wide and 42 high, its tip at (0, 0). */
export const marker = (fill: string, content = '', rim: string = ink.baseWhite) =>
  group(path(drop, fill, `stroke="${rim}" stroke-width="2.4" stroke-linejoin="round"`), at(0, -25, content));

interface PlaceKind {
  fill: string;
  symbol: string;
}

const parkingSign = text(0, 6.4, 'P', { size: 18, fill: ink.baseWhite });

/** What the pin of each kind of place looks like; private campgrounds may come by their way of booking. */
const places = {
  public: { fill: ink.interactionPrimary, symbol: symbol('tent_triangle', 18) },
  private: { fill: ink.baseOrange, symbol: symbol('home_fill', 19) },
  rv_park: { fill: ink.interactionActive, symbol: symbol('icon_rv', 19) },
  dispersed: { fill: ink.accentsDarkGreen, symbol: symbol('dispersed', 20) },
  overnight_parking: { fill: ink.baseDarkBlue, symbol: parkingSign },
  dump: { fill: ink.woodDark, symbol: symbol('sanitary_dump_available', 18) },
  water: { fill: ink.baseBlue, symbol: symbol('water_hookups_available', 19) },
  instant: { fill: ink.baseOrange, symbol: symbol('instant_book', 19) },
  request: { fill: ink.baseOrange, symbol: symbol('home_fill', 19) },
  established: { fill: ink.interactionPrimary, symbol: symbol('tent_triangle', 18) },
} satisfies Record<string, PlaceKind>;

/** A pin whose tip touches the middle of the picture's lower edge, where the map anchors it. */
function mapPin(content: string, scale: number): Picture {
  const [width, height] = [Math.round(33 * scale), Math.round(43 * scale)];
  return { width, height, content: at(width / 2, height - 1.4 * scale, content, scale) };
}

const centrePin = (size: number, content: string): Picture => ({
  width: size,
  height: size,
  content: at(size / 2, size - (1.2 * size) / 44, content, size / 44),
});

const inList = ({ fill, symbol }: PlaceKind) => centrePin(50, marker(fill, symbol));

/** Pins that stand in lists and forms, and those that the trip map brings along. */
export const listPins: Record<string, Picture> = {
  pin_public: inList(places.public),
  pin_private: inList(places.private),
  pin_rv_park: inList(places.rv_park),
  pin_dispersed: inList(places.dispersed),
  pin_parking: inList(places.overnight_parking),
  pin_dump: inList(places.dump),
  pin_water: inList(places.water),
  pin_instant: inList(places.instant),
  custom_stop_pin: {
    width: 56,
    height: 56,
    content: at(28, 56, marker(ink.strongRed, circle(0, 0, 6, ink.baseWhite), ink.strongRed), 1.3),
  },
  icon_pin_number: mapPin(marker(ink.pineDark), 0.75),
  icon_pin_number_active: mapPin(marker(ink.baseTerracotta), 0.95),
  icon_pin_gas: mapPin(marker(ink.baseBrown, symbol('gas', 18)), 0.75),
  icon_pin_gas_active: mapPin(marker(ink.baseTerracotta, symbol('gas', 18)), 0.95),
  icon_pin_destination: mapPin(marker(ink.pineDark, symbol('report', 18)), 0.75),
  icon_pin_destination_active: mapPin(marker(ink.baseTerracotta, symbol('report', 18)), 0.95),
};

/** The pins that a map style has to hold: each kind of place as it stands, selected, and without vacancies. */
export const stylePins: Record<string, Picture> = {
  ...Object.fromEntries(
    Object.entries(places).flatMap(([kind, { fill, symbol }]) => [
      [`${kind}_inactive`, mapPin(marker(fill, symbol), 0.85)],
      [`${kind}_active`, mapPin(marker(ink.baseTerracotta, symbol), 1.2)],
      [`${kind}_gray`, mapPin(marker('#8b9097', symbol), 0.75)],
    ]),
  ),
  'pin-search-location': mapPin(marker(ink.strongRed, circle(0, 0, 6, ink.baseWhite)), 0.85),
  'fuel-marker': mapPin(marker(ink.baseBrown, symbol('gas', 18)), 0.85),
  'fuel-marker-active': mapPin(marker(ink.baseTerracotta, symbol('gas', 18)), 1.2),
};
