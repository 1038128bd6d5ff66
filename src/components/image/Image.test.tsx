import { screen } from '@testing-library/react';
import { act } from 'react';
import { renderKit, setReachable } from '../testing/renderKit';
import { Image, ImageBackground } from '.';
import { registerCachedMediaLookup } from './cachedMedia';

jest.mock('@/services/mediaUrls', () => ({
  previewMediaUrl: (url: string, { width, height }: { width: number; height: number }) =>
    `${url}?preview=${width}x${height}`,
  fullMediaUrl: (url: string, { width, height }: { width: number; height: number }) =>
    `${url}?full=${width}x${height}`,
}));

jest.mock('./images', () => ({
  images: { placeholder: { uri: 'placeholder.png' }, offline: { uri: 'offline.png' } },
}));

const sources = () => [...document.querySelectorAll('img')].map((image) => image.getAttribute('src'));
const photo = 'https://photos.example/a.jpg?ixlib=rb-3.1.0';

test('a remote photo is asked for at its drawn size, and comes from the cache while offline', () => {
  registerCachedMediaLookup((url) => (url === photo ? 'blob:cache/a.jpg' : undefined));
  const { store } = renderKit(
    <>
      <Image uri={photo} width={120} height={80} accessibilityLabel="lake" />
      <Image uri="https://photos.example/b.jpg" width={120} height={80} isPreview style={{ width: 60 }} />
    </>,
  );
  act(() => setReachable(store, true));
  expect(sources()).toEqual([
    'https://photos.example/a.jpg?ixlib=rb-3.1.1?full=120x80',
    'https://photos.example/b.jpg?preview=60x80',
  ]);
  act(() => setReachable(store, false));
  expect(sources()).toEqual(['blob:cache/a.jpg', 'https://photos.example/b.jpg?preview=60x80']);
});

test('another photo gets another view: on phones, a view shows its last photo until the next has loaded', () => {
  const { rerender } = renderKit(<Image uri={photo} width={120} height={80} />);
  const view = document.querySelector('img');
  rerender(<Image uri={photo} width={60} height={40} />);
  expect(document.querySelector('img')).toBe(view);
  rerender(<Image uri="https://photos.example/b.jpg" width={60} height={40} />);
  expect(document.querySelector('img')).not.toBe(view);
});

test('a missing picture shows the placeholder, and an unknown name draws nothing', () => {
  renderKit(
    <>
      <Image uri="" />
      <Image uri="pin_spaceport" width={16} height={16} accessibilityLabel="pin" />
      <ImageBackground uri="offline" width={100} height={50} />
    </>,
  );
  expect(sources()).toEqual(['placeholder.png', 'offline.png']);
  expect(screen.getByLabelText('pin')).toBeTruthy();
});

test('a picture that cannot be loaded gives way to the placeholder until the connection changes', () => {
  const loads: { src?: string; onerror?: () => void }[] = [];
  jest.spyOn(window, 'Image').mockImplementation(() => {
    loads.push({});
    return loads[loads.length - 1] as unknown as HTMLImageElement;
  });
  const { store } = renderKit(<Image uri={photo} width={120} height={80} />);
  act(() => loads[0].onerror?.());
  expect(sources()).toEqual(['placeholder.png']);
  act(() => setReachable(store, true));
  expect(sources()[0]).toContain(photo.slice(0, 30));
});
