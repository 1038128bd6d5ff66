import type { PlatformMediaPicker } from './types';

export const mediaPicker: PlatformMediaPicker = {
  pickPhoto: () =>
    new Promise((resolve) => {
      const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
      input.addEventListener('cancel', () => resolve(undefined));
      input.addEventListener('change', () => {
        const file = input.files?.[0];
        resolve(file && { path: URL.createObjectURL(file), mime: file.type });
      });
      input.click();
    }),
};

export type { PickedFile, PlatformMediaPicker } from './types';
