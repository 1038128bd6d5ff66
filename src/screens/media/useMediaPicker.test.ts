import { renderHook } from '@testing-library/react';
import { mediaPicker, type PickedFile } from '@/platform/mediaPicker';
import { useMediaPicker } from './useMediaPicker';

const mockNotices: string[] = [];
jest.mock('@/navigation/toast/useNotice', () => ({
  useNotice: () => (text: string) => void mockNotices.push(text),
}));

test.each<[what: string, files: PickedFile[] | undefined, notices: string[]]>([
  ['a cancelled choice', undefined, []],
  ['a refused one', [{ path: 'a.gif', mime: 'image/gif' }], ['We no longer support gifs.']],
  [
    'a video without a picture',
    [{ path: 'a.mp4', mime: 'video/mp4' }],
    ['Something went wrong while selecting media. Please try again.'],
  ],
])('%s gives nothing, and is told if it was more than that', async (_, files, notices) => {
  mockNotices.length = 0;
  jest.spyOn(mediaPicker, 'createStill').mockRejectedValue(new Error('no picture'));
  jest.spyOn(mediaPicker, 'openLibrary').mockImplementation(async ({ onChosen }) => {
    await null;
    if (files) onChosen?.();
    return files;
  });
  const { result } = renderHook(useMediaPicker);
  const onChosen = jest.fn();
  expect(await result.current.openPicker({ onChosen })).toEqual([]);
  expect(onChosen).toHaveBeenCalledTimes(files ? 1 : 0);
  expect(mockNotices).toEqual(notices);
});
