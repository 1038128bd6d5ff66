import { UPLOAD_DIRECTORY } from '@/services/paths';
import { canBeShown, getFormattedDuration, getMediaItemInfo, type ShownMedia } from './mediaInfo';

const video = (id: unknown): ShownMedia => ({
  mediaType: 'Video',
  mediaUrl: 'https://www.youtube.com/watch',
  media: { id },
});

test.each<[string, ShownMedia, object]>([
  ['a video', video('aB3_-567890'), { isPlayableVideo: true, isInvalidVideo: false }],
  ['an id that is too short', video('aB3_-56789'), { isInvalidVideo: true }],
  ['an id with a full stop', video('aB3_.567890'), { isInvalidVideo: true }],
  [
    'a video that waits for its upload',
    { mediaType: 'Video', mediaUrl: `${UPLOAD_DIRECTORY}/a.jpg` },
    { hasMedia: false, isPlayableVideo: false, isInvalidVideo: true },
  ],
  [
    'a photo',
    { mediaType: 'Photo', mediaUrl: 'https://photos/a.jpg', media: { id: '1' } },
    { mediaUrl: 'https://photos/a.jpg', isVideo: false, isInvalidVideo: false },
  ],
])('%s', (_, item, expected) => expect(getMediaItemInfo(item)).toMatchObject(expected));

test('what has no file yet takes no place among the pictures', () => {
  const photo = { id: '1', mediaType: 'Photo', mediaUrl: 'https://photos/a.jpg', media: { id: '1' } };
  const items: ShownMedia[] = [
    { id: '2', mediaType: 'Photo', mediaUrl: null, media: null },
    photo,
    { id: '3', mediaType: 'Video', mediaUrl: null, media: null },
    { id: '4', mediaType: 'Photo', mediaUrl: `${UPLOAD_DIRECTORY}/b.jpg` },
    { ...video('aB3_-567890'), id: '5' },
  ];
  expect(items.filter(canBeShown).map(({ id }) => id)).toEqual(['1', '4', '5']);
});

test('a video shows the still of its host', () => {
  expect(getMediaItemInfo(video('aB3_-567890')).mediaUrl).toMatch(
    /^https:.*\/vi\/aB3_-567890\/hqdefault\.jpg$/,
  );
});

test.each([
  [undefined, '0:00'],
  [5_000, '0:05'],
  [90_000, '1:30'],
  [59_600, '1:00'],
  [754_000, '12:34'],
])('%s ms read %s', (duration, text) => expect(getFormattedDuration({ duration })).toBe(text));
