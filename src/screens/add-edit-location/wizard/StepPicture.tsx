import { useWindowDimensions } from 'react-native';
import { Image, type ImageProps } from '@/components';

/** Below this height, as on a turned phone, there is only room for the texts. */
export const LOW = 500;

/** The picture over the texts of a step. */
export const StepPicture = (props: Pick<ImageProps, 'uri' | 'width' | 'height' | 'scaleVertically'>) =>
  useWindowDimensions().height < LOW ? null : <Image resizeMode="contain" {...props} />;
