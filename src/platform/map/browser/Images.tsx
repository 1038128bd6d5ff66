import { Asset } from 'expo-asset';
import { useEffect } from 'react';
import type { MapImagesProps } from '../types';
import { useMapEngine } from './MapEngineContext';

async function loadImage(source: MapImagesProps['images'][string]) {
  const asset = Asset.fromModule(source as number);
  const data = new Image();
  data.crossOrigin = 'anonymous';
  data.src = asset.uri;
  await data.decode();
  return { data, pixelRatio: data.naturalWidth / (asset.width || data.naturalWidth) };
}

export function Images({ images }: MapImagesProps) {
  const { contents } = useMapEngine();
  useEffect(() => {
    for (const [name, source] of Object.entries(images)) {
      // Without its picture a feature is simply not drawn.
      loadImage(source).then(
        (image) => contents.setImage(name, image),
        () => undefined,
      );
    }
  }, [contents, images]);
  return null;
}
