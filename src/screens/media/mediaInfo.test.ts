import { UPLOAD_DIRECTORY } from '@/services/paths';
import { getFormattedDuration, getMediaItemInfo, type ShownMedia } from './mediaInfo';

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
