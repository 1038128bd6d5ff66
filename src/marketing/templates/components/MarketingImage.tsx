/*
 * Draws a picture at a size worked out from the document's settings, the renderer's dimensions and
 * its scale factor. Nothing is drawn without settings, an address, or both a width and a height.
 */
import { useMemo } from 'react';
import { Image } from '@/components';
import { DeviceService } from '@/services/DeviceService';
import { marketingUrl } from '@/services/urls';
import { useRenderer } from '../MarketingContext';
import { getImageSize, type ImageSizeConfig } from './getImageSize';
import type { TemplateProps } from './TemplateProps';

interface Config extends ImageSizeConfig {
  uri: string;
  /** What differs on devices with a notch. */
  notchVariation: Pick<ImageSizeConfig, 'width' | 'height'> & { uri?: string };
}

export function MarketingImage({ config, style }: TemplateProps<Config>) {
  const [{ params, dimensions, scaleFactor }] = useRenderer();
  const hasNotch = useMemo(() => DeviceService.hasNotch(), []);
  const notch = (hasNotch && config?.notchVariation) || {};
  // An empty or zero notch value falls back to the general one, each side on its own.
  const width = notch.width || config?.width;
  const height = notch.height || config?.height;
  const size = useMemo(
    () => getImageSize({ ...config, width, height }, { dimensions, scaleFactor }),
    [config, width, height, dimensions, scaleFactor],
  );
  const drawn = { ...style, ...size };
  const written = notch.uri || config?.uri;
  // An address in the document is passed through `marketingUrl`; the page's `image` parameter,
  // used when there is none, is taken unchanged.
  const uri = written ? marketingUrl(String(written)) : params?.image;
  if (!config || typeof uri !== 'string' || !drawn.width || !drawn.height) return null;
  return <Image uri={uri} style={drawn} />;
}
