import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  type MediaType,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { createVideoPlayer } from 'expo-video';
import type { LibraryOptions, PickedFile, PlatformMediaPicker } from './types';

const mediaTypes: Record<LibraryOptions['mediaType'], MediaType[]> = {
  any: ['images', 'videos'],
  photo: ['images'],
};

const toPickedFile = ({ uri, mimeType, width, height, duration }: ImagePickerAsset): PickedFile => ({
  path: uri,
  mime: mimeType ?? '',
  width,
  height,
  ...(duration && { duration }),
});

const toPickedFiles = ({ assets }: ImagePickerResult) => assets?.map(toPickedFile);

export const mediaPicker: PlatformMediaPicker = {
  openLibrary: async ({ mediaType, limit, quality }) =>
    toPickedFiles(
      await launchImageLibraryAsync({
        mediaTypes: mediaTypes[mediaType],
        allowsMultipleSelection: limit > 1,
        selectionLimit: limit,
        quality,
        // Photos in Apple's own format come as JPEG.
        preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
      }),
    ),
  openCamera: async ({ mediaType }) =>
    toPickedFiles(await launchCameraAsync({ mediaTypes: mediaTypes[mediaType] })),
  async createStill(videoPath) {
    const player = createVideoPlayer(null);
    try {
      // A player that was made with its video has not loaded it yet.
      await player.replaceAsync(videoPath);
      const [still] = await player.generateThumbnailsAsync(0);
      const image = await ImageManipulator.manipulate(still).renderAsync();
      return (await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.8 })).uri;
    } finally {
      player.release();
    }
  },
};

export type { LibraryOptions, PickedFile, PlatformMediaPicker } from './types';
