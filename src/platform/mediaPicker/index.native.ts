import { launchImageLibraryAsync } from 'expo-image-picker';
import type { PlatformMediaPicker } from './types';

export const mediaPicker: PlatformMediaPicker = {
  async pickPhoto() {
    const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'], quality: 0.99 });
    const photo = assets?.[0];
    if (!photo) return undefined;
    return { path: photo.uri, mime: photo.mimeType ?? '', width: photo.width, height: photo.height };
  },
};

export type { PickedFile, PlatformMediaPicker } from './types';
