import { mediaPicker, type PickedFile } from '@/platform/mediaPicker';
import { MediaPicker } from './MediaPicker';

const FAILED = 'Something went wrong while selecting media. Please try again.';
const NO_GIFS = 'We no longer support gifs.';

const file = (path: string, mime = ''): PickedFile => ({ path, mime, width: 4, height: 3 });
const photo = file('/tmp/a.jpg', 'image/jpeg');

const openLibrary = jest.spyOn(mediaPicker, 'openLibrary');
const openCamera = jest.spyOn(mediaPicker, 'openCamera');
const createStill = jest.spyOn(mediaPicker, 'createStill');
beforeEach(() => {
  createStill.mockImplementation(async (path) => `${path}.still`);
});

test('several photos and videos come in their order, each with its picture', async () => {
  // The still of the first video takes longest.
  createStill.mockImplementationOnce(
    (path) => new Promise((resolve) => setTimeout(() => resolve(`${path}.still`), 20)),
  );
  const files = [
    file('/tmp/1.MOV'),
    photo,
    file('/tmp/2.mp4', 'video/mp4'),
    { ...file('blob:x'), name: 'b.png' },
  ];
  openLibrary.mockResolvedValueOnce(files);
  const picked = await MediaPicker.openPicker();
  expect(openLibrary).toHaveBeenCalledWith({ mediaType: 'any', limit: 20, quality: 0.99 });
  expect(picked?.map(({ mediaType, mime, path, mediaUrl }) => [mediaType, mime, path, mediaUrl])).toEqual([
    ['Video', 'video/quicktime', '/tmp/1.MOV', '/tmp/1.MOV.still'],
    ['Photo', 'image/jpeg', '/tmp/a.jpg', '/tmp/a.jpg'],
    ['Video', 'video/mp4', '/tmp/2.mp4', '/tmp/2.mp4.still'],
    ['Photo', 'image/png', 'blob:x', 'blob:x'],
  ]);
  expect(picked?.[1]).toMatchObject({ type: 'mediaItems', width: 4, height: 3 });
});

test.each([
  ['a GIF among photos', [photo, file('/tmp/b', 'video/gif')], NO_GIFS],
  ['a file of no known kind', [file('/tmp/b.heic')], FAILED],
  ['a file without an extension', [file('/tmp/constructor')], FAILED],
  ['an empty answer', [], FAILED],
])('%s refuses the whole choice', async (_, files, message) => {
  openLibrary.mockResolvedValueOnce(files);
  await expect(MediaPicker.openPicker({ multiple: false })).rejects.toThrow(message);
});

test('a cancelled choice gives nothing, one that can’t be made ready fails', async () => {
  openCamera.mockResolvedValueOnce(undefined);
  expect(await MediaPicker.openCamera({ mediaType: 'photo' })).toBeUndefined();
  openLibrary.mockResolvedValueOnce([photo, file('/tmp/broken.mp4')]);
  createStill.mockRejectedValueOnce(new Error('no picture'));
  await expect(MediaPicker.openPicker()).rejects.toThrow(FAILED);
  openLibrary.mockRejectedValueOnce(new TypeError('no type'));
  await expect(MediaPicker.openPicker()).rejects.toThrow(FAILED);
});
