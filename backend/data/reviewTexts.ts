import type { Scenery } from './towns';

export interface Remark {
  text: string;
  /** 1 praises, 0 is neutral, -1 complains. */
  tone: 1 | 0 | -1;
  /** Only for these kinds of place, or this landscape. */
  kinds?: string[];
  scenery?: Scenery[];
}

const developed = ['public', 'private', 'rv_park'];
const tents = ['public', 'private', 'dispersed'];

/** What campers open with, by their verdict in stars. */
export const openings: Record<number, string[]> = {
  5: [
    'We planned one night and stayed four.',
    'This is the place I will describe when people ask why we bother with a tent.',
    'Third visit, and it keeps earning the drive.',
    'Everything we hoped for after a long week.',
    'I almost did not write this because I want to get a site next year.',
    'My father took me here in the eighties. I brought my own kids, and it still works.',
    'Best sleep I have had outdoors in years.',
    'We pulled in after dark and woke up to that view. Speechless.',
    'Hard to find a fault, and I tried.',
    'Our dog has already voted to come back.',
    'Booked on a whim after a cancellation. Luckiest click of the summer.',
    'Quiet, clean and exactly as described.',
  ],
  4: [
    'A really good stop with one or two small things to know.',
    'Would stay again, just not on a holiday weekend.',
    'Solid campground. Not fancy, and better for it.',
    'We liked it more every day.',
    'Good base for the area, and the sites are bigger than they look on the map.',
    'Came for the trail, stayed for the evenings.',
    'Nice surprise halfway through a long drive.',
    'Better than the photos, apart from the parking.',
    'A comfortable three nights with the trailer.',
    'Lovely spot. Pick your site with care.',
  ],
  3: [
    'Fine for a night on the way somewhere else.',
    'Beautiful place, so-so campground.',
    'Mixed feelings about this one.',
    'It does the job.',
    'Depends a lot on which site you get.',
    'I can see why people love it. We came on the wrong weekend.',
  ],
  2: [
    'We wanted to like it.',
    'Not what we expected from the reviews.',
    'Left a day early.',
    'The setting deserves better care than this.',
  ],
};

export const remarks: Remark[] = [
  { tone: 1, text: 'Our site was level, shaded until noon and a good thirty steps from the next tent.' },
  { tone: 1, text: 'People kept the quiet hours without being told.' },
  { tone: 1, text: 'We counted more shooting stars than we could agree on.' },
  { tone: 1, text: 'Sunrise from the picnic table was worth the early alarm.' },
  { tone: 1, text: 'There was a breeze all evening and hardly a mosquito.' },
  { tone: 1, text: 'Two bars of signal, enough to download a map and then forget the phone.' },
  { tone: 1, text: 'Arrived at six on a Friday and still had our pick of three sites.' },
  {
    tone: 1,
    text: 'The host walked over with a trail map and told us which bridge was out.',
    kinds: developed,
  },
  { tone: 1, text: 'Bathrooms were cleaned twice a day and had hooks, of all luxuries.', kinds: developed },
  { tone: 1, text: 'Showers were hot, free and had real water pressure.', kinds: developed },
  { tone: 1, text: 'Firewood was dry and fairly priced.', kinds: developed },
  { tone: 1, text: 'The tent pads drain well. It poured on Saturday and we woke up dry.', kinds: tents },
  { tone: 1, text: 'Plenty of room to back in 34 feet without an audience.', kinds: ['rv_park', 'private'] },
  {
    tone: 1,
    text: 'Full hookups worked first time, and the 50 amp pedestal looked brand new.',
    kinds: ['rv_park'],
  },
  { tone: 1, text: 'Fast check-in: they led us to the site on a golf cart.', kinds: ['rv_park', 'private'] },
  {
    tone: 1,
    text: 'The kids found friends within ten minutes and we barely saw them after that.',
    kinds: developed,
  },
  {
    tone: 1,
    text: 'Nobody within half a mile of us. Just coyotes at two in the morning.',
    kinds: ['dispersed'],
  },
  {
    tone: 1,
    text: 'Fire ring already there, flat ground, and a view I would have paid for.',
    kinds: ['dispersed'],
  },
  { tone: 1, text: 'Our sedan made it to the second pullout, slowly.', kinds: ['dispersed'] },
  { tone: 1, text: 'Level, quiet after ten, and nobody knocked.', kinds: ['overnight_parking'] },
  {
    tone: 1,
    text: 'Clean restroom open all night and a place to fill bottles.',
    kinds: ['overnight_parking'],
  },
  { tone: 1, text: 'The rocks glow at sunset. We cancelled our dinner plans to watch.', scenery: ['desert'] },
  {
    tone: 1,
    text: 'So dark at night that we needed a minute to find the big dipper among everything else.',
    scenery: ['desert', 'prairie'],
  },
  { tone: 1, text: 'We had the lake to ourselves before breakfast, flat as glass.', scenery: ['lake'] },
  {
    tone: 1,
    text: 'Launched the canoe right from camp and saw an otter family on the far shore.',
    scenery: ['lake'],
  },
  { tone: 1, text: 'Falling asleep to the surf never gets old.', scenery: ['coast'] },
  {
    tone: 1,
    text: 'Low tide in the morning leaves a mile of sand and a lot of happy dogs.',
    scenery: ['coast'],
  },
  { tone: 1, text: 'Elk walked through the meadow at dusk as if we were not there.', scenery: ['mountain'] },
  {
    tone: 1,
    text: 'The trail from the upper loop goes to a small lake. Bring lunch.',
    scenery: ['mountain', 'forest'],
  },
  {
    tone: 1,
    text: 'The creek behind site 14 is the best white noise machine I know.',
    scenery: ['forest', 'mountain'],
  },
  { tone: 1, text: 'Fireflies. Hundreds of them. In June, go.', scenery: ['forest', 'river'] },
  { tone: 1, text: 'Caught two browns below the bend before the coffee was ready.', scenery: ['river'] },
  { tone: 1, text: 'Tubing back to camp took an hour and fixed everybody’s mood.', scenery: ['river'] },
  {
    tone: 1,
    text: 'A thunderstorm rolled by to the north and we had front-row seats.',
    scenery: ['prairie'],
  },
  { tone: 0, text: 'Bring quarters, and flip-flops.', kinds: developed },
  { tone: 0, text: 'The even-numbered sites are the roomy ones.', kinds: developed },
  { tone: 0, text: 'Book early: the sunny side was gone by April.', kinds: developed },
  { tone: 0, text: 'No shade on the outer loop, so plan for an awning.', kinds: developed },
  { tone: 0, text: 'Last reliable fuel is in {town}, so fill up there.' },
  { tone: 0, text: 'Groceries are in {town}. We forgot the matches and made that drive twice.' },
  { tone: 0, text: 'It drops below freezing at night well into May.', scenery: ['mountain'] },
  {
    tone: 0,
    text: 'Stake everything down. The wind picks up around four.',
    scenery: ['desert', 'prairie', 'coast'],
  },
  {
    tone: 0,
    text: 'Bring more water than you think and then one more jug.',
    kinds: ['dispersed'],
    scenery: ['desert'],
  },
  {
    tone: 0,
    text: 'Bear boxes are at every site. Use them, the ranger checks.',
    scenery: ['mountain', 'forest'],
  },
  { tone: 0, text: 'Check the tide table before you leave your shoes on the beach.', scenery: ['coast'] },
  {
    tone: 0,
    text: 'The last half mile is washboard. Take it slow with a trailer.',
    kinds: ['dispersed', 'public'],
  },
  { tone: 0, text: 'Signs are small. Look for the turn right after the cattle guard.', kinds: ['dispersed'] },
  { tone: 0, text: 'No campfires while we were there, so pack a stove.' },
  { tone: 0, text: 'Cell service comes and goes with the weather.' },
  { tone: -1, text: 'The generator two sites down ran until eleven.' },
  { tone: -1, text: 'You can hear the highway when the wind turns.' },
  { tone: -1, text: 'One of the two bathrooms was closed the whole time.', kinds: developed },
  { tone: -1, text: 'Sites 20 to 26 are really just parking spaces with a table.', kinds: developed },
  { tone: -1, text: 'Somebody left half a barbecue in our fire ring.', kinds: tents },
  { tone: -1, text: 'The mosquitoes knew we were coming.', scenery: ['lake', 'river', 'forest'] },
  { tone: -1, text: 'Wifi is a rumour past the office.', kinds: ['rv_park', 'private'] },
  { tone: -1, text: 'Pads are so close that we shared our neighbours’ movie night.', kinds: ['rv_park'] },
  { tone: -1, text: 'Trash left at several pullouts. We filled a bag, but please.', kinds: ['dispersed'] },
  { tone: -1, text: 'Idling trucks from five in the morning.', kinds: ['overnight_parking'] },
];

export const titles: Record<number, string[]> = {
  5: [
    'Already planning the next trip',
    'Worth every mile',
    'Our new favourite',
    'Go on a weekday',
    'Simply lovely',
    'Five stars and a few thousand more above',
    'Exactly what we needed',
    'Do yourself a favour',
    'A keeper',
  ],
  4: [
    'Great base camp',
    'Very nice, pick your site',
    'Good few days',
    'Pretty and peaceful',
    'Would return',
    'Happy campers',
    'Better than expected',
    'Nice sites, nice people',
  ],
  3: ['Fine for a night', 'It depends on the site', 'Pretty but busy', 'Okay stop', 'Mixed bag'],
  2: ['Not this time', 'Needs some care', 'Left early'],
};
