/*
 * Draws its children centred on a background picture and can report its layout to the host as the
 * page's title.
 */
import {
  type DimensionValue,
  type ImageResizeMode,
  ImageBackground as PlatformBackground,
} from 'react-native';
import { platformSource } from '@/components/image/imageSource';
import { marketingUrl } from '@/services/urls';
import { useRenderer } from '../MarketingContext';
import type { TemplateProps } from './TemplateProps';

interface Config {
  uri: string;
  width: DimensionValue;
  height: DimensionValue;
  resizeMode: ImageResizeMode;
  isTitle: boolean;
}

export function MarketingImageBackground({ config, style, children }: TemplateProps<Config>) {
  const [{ onTitleLayout }] = useRenderer();
  // Without an address the children are drawn bare: no box, no style and no title layout.
  if (typeof config?.uri !== 'string') return children;
  // `width` and `height` size the box, while the document's `style` goes to the picture inside it.
  const { uri, width, height, resizeMode, isTitle } = config;
  return (
    <PlatformBackground
      source={platformSource(marketingUrl(uri))}
      resizeMode={resizeMode}
      style={{ width, height, alignItems: 'center', justifyContent: 'center' }}
      imageStyle={style}
      onLayout={isTitle ? onTitleLayout : undefined}
    >
      {children}
    </PlatformBackground>
  );
}
