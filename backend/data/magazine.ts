import { ORIGIN } from '../origin';

const page = (title: string, ...sections: [string, string][]) => ({
  title,
  html: sections.map(([heading, text]) => `<h2>${heading}</h2>\n<p>${text}</p>`).join('\n'),
});

/** The legal pages by their id in the content system. */
export const pages: Record<string, { title: string; html: string }> = {
  1273: page(
    'Terms of Use',
    [
      'Welcome to The Quarvel',
      'These terms apply whenever you use the app or the website. By using them you agree to these terms.',
    ],
    [
      'Your account',
      'Keep your password to yourself. You are responsible for what happens under your account.',
    ],
    [
      'Your reviews and photos',
      'What you share stays yours. You allow us to show it to other campers in the app, on the website and on offline maps.',
    ],
    [
      'Be a good neighbour',
      'Write about what you saw yourself. No advertising, no insults, nobody else’s photos.',
    ],
    [
      'Safety',
      'Road conditions, fire bans and water sources change. Check with the land manager before you go.',
    ],
  ),
  1275: page(
    'Privacy Policy',
    [
      'What we collect',
      'Your name and e-mail address, what you write and upload, and your location while you search, if you allow it.',
    ],
    [
      'What we use it for',
      'To show places near you, to keep your lists and trips in step across devices and to make the app better.',
    ],
    [
      'What we share',
      'Your reviews and photos are public. Your e-mail address, phone number and location are not.',
    ],
    ['Your choices', 'You can change or delete your account at any time in the account settings.'],
  ),
  13585: page(
    'Contest Rules',
    ['Who can take part', 'Campers aged 18 or older who live in one of the states of the contest region.'],
    [
      'How it works',
      'Reviews earn 10 points, photos 3 and videos 8. The camper with the most points on the last day wins the grand prize.',
    ],
    [
      'Fair play',
      'Reviews must come from your own stays. We remove copied texts and the points that came with them.',
    ],
  ),
};

const titles = [
  'Seven lakes where the swimming starts in May',
  'A first night alone in the desert',
  'The long way up the Oregon coast',
  'What the hosts wish you knew',
  'Camping with a toddler: a diary',
  'Where to see the northern lights from your tent',
  'How to back up a trailer without an argument',
  'Sleep warm below freezing',
  'One pot, five dinners',
  'Finding a free place before dark',
  'Leave your site better than you found it',
];

/** The first six are featured stories, the others tips. */
export const articles = titles.map((title, index) => ({
  id: 500 + index,
  title,
  date: new Date(Date.UTC(2024, 9 - Math.floor(index / 2), 20 - index)).toISOString().slice(0, 19),
  excerpt: 'Read the story in the magazine.',
  link: `https://magazine.example.com/${500 + index}`,
  featured_image: `${ORIGIN}/photos/${['lake', 'desert', 'coast', 'forest', 'prairie', 'mountain'][index % 6]}-9${index}.png`,
}));

/** An article as a page of the magazine's web site. */
export const articlePage = (category: string, slug: string) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${slug}</title>
    <style>body { font: 17px/1.5 sans-serif; margin: 24px; color: #2d3542 }</style>
  </head>
  <body>
    <p>${category}</p>
    <h1>${slug}</h1>
    <p>Read the story in the magazine.</p>
  </body>
</html>`;
