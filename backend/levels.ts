import { ORIGIN } from './origin';
import type { AnyResource, User } from './types';

const ladder = [
  { name: 'Camper', from: 0, color: '#6bb28d', headline: 'Welcome to the campfire!' },
  { name: 'Scout', from: 5, color: '#397c70', headline: 'You are a Scout!' },
  { name: 'Guide', from: 25, color: '#3f8dcf', headline: 'You are a Guide!' },
  { name: 'Ranger', from: 75, color: '#e07a1d', headline: 'You are a Ranger!' },
  { name: 'Legend', from: 200, color: '#920b66', headline: 'You are a Legend!' },
];

const descriptions = [
  'Everyone starts here. Share a first review or photo and you are on your way.',
  'Scouts have shared five tips with other campers.',
  'Guides are regulars: twenty-five reviews, photos, videos or edits.',
  'Rangers know the back roads. Seventy-five contributions and counting.',
  'Two hundred contributions. Campers plan their summers around your words.',
];

const levels = ladder.map((level, index) => ({
  id: String(index + 1),
  name: level.name,
  description: descriptions[index],
  ...Object.fromEntries(
    ['Small', 'Medium', 'Large'].map((size) => [
      `imageUrl${size}`,
      `${ORIGIN}/badges/level-${index + 1}.png`,
    ]),
  ),
}));

const contributionsOf = (user: User) => ({
  total: user.mediaCount + user.reviewsCount + user.editsCount,
  reviews: user.reviewsCount,
  photos: user.photosCount,
  videos: user.videosCount,
  edits: user.editsCount,
});

const levelIndexOf = (user: User) =>
  ladder.filter((level) => level.from <= contributionsOf(user).total).length - 1;

/** What stands beside a camper's name. */
export function levelBadgeOf(user: User) {
  const {
    name,
    imageUrlSmall: small,
    imageUrlMedium: medium,
    imageUrlLarge: large,
  } = levels[levelIndexOf(user)] as Record<string, string>;
  return { userLevelName: name, userLevelImages: { small, medium, large } };
}

/** How far a camper has climbed; the record's id is the user's. */
export function levelInfoOf(user: User | undefined): AnyResource | undefined {
  if (!user) return undefined;
  const contributions = contributionsOf(user);
  const index = levelIndexOf(user);
  const next = ladder[index + 1];
  return {
    id: user.id,
    type: 'user-level-info',
    contributions,
    currentLevel: {
      ...levels[index],
      headline: ladder[index]?.headline,
      color: ladder[index]?.color,
      dateEarned: user.createdAt,
      progressHeadline: next ? `Next stop: ${next.name}` : 'You made it to the top',
      progressDescription: next
        ? `${next.from - contributions.total} more contributions until you are a ${next.name}.`
        : 'Thank you for everything you have shared.',
    },
    nextLevel: next ? { ...levels[index + 1], contributions: next.from } : undefined,
    levels: levels.map((level, at) => ({ ...level, dateEarned: at <= index ? user.createdAt : null })),
  };
}

const badges = [
  {
    key: 'storyteller',
    title: 'Storyteller',
    description: 'Write reviews.',
    steps: [1, 10, 50],
    count: 'reviewsCount',
  },
  {
    key: 'shutterbug',
    title: 'Shutterbug',
    description: 'Add photos.',
    steps: [1, 20, 100],
    count: 'photosCount',
  },
  { key: 'director', title: 'Director', description: 'Add videos.', steps: [1, 5, 20], count: 'videosCount' },
  {
    key: 'mapmaker',
    title: 'Mapmaker',
    description: 'Correct campground details.',
    steps: [1, 10, 40],
    count: 'editsCount',
  },
] as const;

export function badgesOf(user: User | undefined): AnyResource[] {
  if (!user) return [];
  return badges
    .map(({ key, title, description, steps, count }, index) => {
      const total = user[count];
      const level = steps.filter((step) => step <= total).length;
      return {
        id: `${Number(user.id) * 10 + index}`,
        type: 'badges',
        userId: user.id,
        title,
        description,
        imageUrl: `${ORIGIN}/badges/${key}.png`,
        level,
        nextLevel: steps[level] ?? steps[steps.length - 1],
        total,
      };
    })
    .sort((a, b) => b.level - a.level);
}
