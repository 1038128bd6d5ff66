import {
  type ImageResizeMode,
  type ImageStyle,
  Image as PlatformImage,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { ScaledStyleSheet } from '../theme';
import { View } from '../view';
import { platformSource } from './imageSource';

export interface PlaceholderConfig {
  uri: string;
  style?: StyleProp<ImageStyle>;
}

interface Props {
  size: Pick<ImageStyle, 'width' | 'height'>;
  style?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  fitToSize?: boolean;
  config?: PlaceholderConfig;
}

/** The neutral box that stands for a missing picture. */
export function PlaceholderImage({ size, style, resizeMode, fitToSize, config }: Props) {
  return (
    <View.Column
      backgroundColor="$colors-baseNeutral"
      alignItems="center"
      justifyContent="center"
      flex={!fitToSize}
      style={[size as ViewStyle, style as StyleProp<ViewStyle>]}
    >
      <PlatformImage
        source={platformSource(config?.uri ?? 'placeholder')}
        style={fitToSize ? styles.fill : (config?.style ?? styles.picture)}
        resizeMode={fitToSize ? 'contain' : resizeMode}
      />
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  fill: { width: '100%', height: '100%' },
  picture: { width: '86@vs', height: '72@vs' },
});
