import { drawStill, measureFile } from './browserFiles';
import type { LibraryOptions, PickedFile, PlatformMediaPicker } from './types';

const accepted = { any: 'image/*,video/*', photo: 'image/*' };

async function toPickedFile(file: File): Promise<PickedFile> {
  const path = URL.createObjectURL(file);
  return { path, name: file.name, mime: file.type, ...(await measureFile(path, file.type)) };
}

interface Dialog {
  multiple?: boolean;
  capture?: string;
}

const openDialog = (mediaType: LibraryOptions['mediaType'], attributes: Dialog) =>
  new Promise<PickedFile[] | undefined>((resolve) => {
    const accept = accepted[mediaType];
    const input = Object.assign(document.createElement('input'), { type: 'file', accept, ...attributes });
    input.addEventListener('cancel', () => resolve(undefined));
    input.addEventListener('change', () => {
      resolve(Promise.all([...(input.files ?? [])].map(toPickedFile)));
    });
    input.click();
  });

export const mediaPicker: PlatformMediaPicker = {
  async openLibrary({ mediaType, limit }) {
    const files = await openDialog(mediaType, { multiple: limit > 1 });
    return files?.slice(0, limit);
  },
  // Computers, whose browsers know no camera here, open the file dialog.
  openCamera: ({ mediaType }) => openDialog(mediaType, { capture: 'environment' }),
  createStill: drawStill,
};

export type { LibraryOptions, PickedFile, PlatformMediaPicker } from './types';
