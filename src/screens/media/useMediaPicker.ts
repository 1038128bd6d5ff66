import { useNotice } from '@/navigation/toast/useNotice';
import { MAX_FILES, MediaPicker, type PickedMedia, type PickerOptions } from './MediaPicker';

type Open = (options?: PickerOptions) => Promise<PickedMedia[] | undefined>;

interface Options extends Omit<PickerOptions, 'onTooMany' | 'onChosen'> {
  /** Gets what was chosen while it is still being prepared. */
  onChosen?(picking: Promise<PickedMedia[]>): void;
}

/** The media picker for screens: it tells the user why a choice is refused, and gives an empty list for none. */
export function useMediaPicker() {
  const showNotice = useNotice();
  const onTooMany = () => showNotice(`Only the first ${MAX_FILES} files can be added at a time.`);
  const orNothing =
    (open: Open) =>
    (options: Options = {}) => {
      const onChosen = () => options.onChosen?.(picking);
      const picking: Promise<PickedMedia[]> = open({ ...options, onTooMany, onChosen })
        .then((picked) => picked ?? [])
        .catch((error: Error) => {
          showNotice(error.message);
          return [];
        });
      return picking;
    };
  return { openPicker: orNothing(MediaPicker.openPicker), openCamera: orNothing(MediaPicker.openCamera) };
}
