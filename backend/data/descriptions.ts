import type { Random } from '../random';
import type { Scenery } from './towns';

const settings: Record<Scenery, string[]> = {
  desert: [
    'Sites sit among junipers and red rock, with a wide view of the cliffs that turn copper in the last hour of the day.',
    'A quiet loop at the edge of the desert, where the nearest light after dark is the Milky Way.',
    'Sandstone walls shade the lower sites until mid-morning, which matters a great deal in July.',
  ],
  forest: [
    'Tall trees close over the loop and keep it cool through the hottest weeks of summer.',
    'A creek runs behind the upper sites, loud enough to cover the sound of the neighbours.',
    'Ferns, mossy boulders and a footpath that starts right behind the bathhouse.',
  ],
  lake: [
    'Half of the sites look straight at the water, and the sunset side fills up first.',
    'There is a small gravel beach, a dock for a morning coffee and room to tie up a canoe.',
    'Loons call across the bay at night, and the water is warm enough for a swim from late June.',
  ],
  coast: [
    'A boardwalk leads over the dunes to the beach in about five minutes.',
    'Low pines keep the wind off the tents while you fall asleep to the surf.',
    'Tide pools, a long flat beach and fog that usually burns off before lunch.',
  ],
  mountain: [
    'The campground lies in a high meadow with the peaks right across the valley.',
    'Mornings are cold even in August, and worth it for the light on the ridge.',
    'Several trails begin at the end of the road, from an easy lake walk to a full summit day.',
  ],
  prairie: [
    'Big skies, tall grass and thunderstorms you can watch from forty miles away.',
    'Old cottonwoods along the creek give the only shade for a long way around.',
    'Meadowlarks start before sunrise, and the stars come down to the horizon on every side.',
  ],
  river: [
    'Sites line the river bank, close enough to hear the riffles and far enough to stay dry.',
    'The put-in is a two-minute walk away, and the bend below camp holds trout.',
    'A swimming hole with a rope swing keeps the younger campers busy all afternoon.',
  ],
};

const kinds: Record<string, string[]> = {
  public: [
    'Run by {area}, it keeps things simple: level pads, fire rings and picnic tables at every site.',
    'Part of {area}. A host is on site from spring to fall and sells firewood in the evening.',
    'This is one of the smaller campgrounds of {area}, and the most relaxed one.',
  ],
  private: [
    'A family has run the place for two generations and still greets every arrival in person.',
    'Besides tent sites there are a handful of simple cabins, a camp store and warm showers.',
    'Kids roam free here: there is a playground, a game barn and ice cream at four.',
  ],
  rv_park: [
    'All pads are level gravel with full hookups, and the wide loops take big rigs without a sweat.',
    'Pull-through sites, a clean laundry and wifi that reaches the back row.',
    'A convenient base for {town}, with a dog run, a small pool and long-stay rates in winter.',
  ],
  dispersed: [
    'There are no services: bring water, pack out everything and use the existing fire rings.',
    'The road is graded gravel for the first miles and gets rough after that. High clearance helps.',
    'Free for up to fourteen days. Please camp on bare ground and keep the meadow as you found it.',
  ],
  overnight_parking: [
    'A level, well-lit lot where one quiet night is fine. No chairs, no awnings, no fires.',
    'Handy when you arrive late near {town}. Trucks come and go on the far side.',
  ],
  water: ['Potable water from a standard tap, open around the clock in the warm months.'],
  dump: ['A paved pad with a rinse hose and good signs. Trailers fit without unhitching.'],
};

const closings = [
  '{town} is about {miles} miles away for groceries, fuel and a decent breakfast.',
  'Stock up in {town} before you drive out: it is {miles} miles to the next store.',
  'It is {miles} miles to {town}, where the farmers market takes over Main Street on Saturdays.',
  'The visitor center in {town}, {miles} miles away, has maps and current road conditions.',
];

const summaries = [
  'Campers like how quiet it is once the day visitors leave, and most of them would come back.',
  'Reviewers praise the view and the friendly hosts; several mention that the sites differ a lot in size.',
  'Clean bathrooms and level sites come up again and again. On weekends it fills early.',
  'Families feel at home here. Those who want silence pick a site on the far loop.',
];

/** What the reviews of a place come down to. */
export const summarizeReviews = (random: Random, scenery: Scenery, town: string) =>
  `${random.pick(summaries)} ${random.pick(settings[scenery])} Several campers recommend a day in ${town}.`;

export interface DescribedPlace {
  kind: string;
  scenery: Scenery;
  town: string;
  area: string;
  miles: number;
}

export function describePlace(random: Random, { kind, scenery, town, area, miles }: DescribedPlace): string {
  const parts = [random.pick(kinds[kind] as string[]), random.pick(closings)];
  if (kind !== 'water' && kind !== 'dump') parts.unshift(random.pick(settings[scenery]));
  return parts
    .join(' ')
    .replaceAll('{town}', town)
    .replaceAll('{area}', area)
    .replaceAll('{miles}', String(Math.max(2, miles)));
}
