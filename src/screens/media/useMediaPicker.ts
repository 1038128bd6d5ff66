import { useNotice } from '@/navigation/toast/useNotice';
import { MAX_FILES, MediaPicker, type PickedMedia, type PickerOptions } from './MediaPicker';

type Open = (options?: PickerOptions) => Promise<PickedMedia[] | undefined>;

/** The media picker for screens: it tells the user why a choice is refused, and gives an empty list for none. */
export function useMediaPicker() {
  const showNotice = useNotice();
  const onTooMany = () => showNotice(`Only the first ${MAX_FILES} files can be added at a time.`);
  const orNothing =
    (open: Open) =>
    async (options?: PickerOptions): Promise<PickedMedia[]> => {
      try {
        return (await open({ onTooMany, ...options })) ?? [];
      } catch (error) {
        showNotice((error as Error).message);
        return [];
      }
    };
  return { openPicker: orNothing(MediaPicker.openPicker), openCamera: orNothing(MediaPicker.openCamera) };
}
