/*
 * Draws a white box with round corners, and supplies a picture and a padded area to fill it, which
 * can also be reached as `Card.Image` and `Card.Info`. The box's own styles don't clip what is
 * inside, so the picture rounds its corners itself with the same radius.
 */
import type { ReactNode } from 'react';
import { Image, type ImageProps } from '../image';
import { ScaledStyleSheet, shadows } from '../theme';
import { View, type ViewProps } from '../view';
import { omitLayoutProps, useViewStyle } from '../view/useViewStyle';

export interface CardProps extends ViewProps {
  shadow?: boolean;
  /** A hairline in place of the shadow. */
  border?: boolean;
}

/**
 * `border` wins when `shadow` is set too. The layout style stands last and so overrides the card's
 * own where both set a key.
 */
function BaseCard({ shadow = false, border = false, children, ...props }: CardProps) {
  const layout = useViewStyle(props);
  return (
    <View
      {...omitLayoutProps(props)}
      style={[shadow && !border && styles.shadow, border && styles.border, styles.card, layout]}
    >
      {children}
    </View>
  );
}

export interface CardImageProps extends ImageProps {
  /** Nothing lies below the picture, so all four corners are round. */
  blank?: boolean;
}

/**
 * The picture fills its parent unless `width` or `height` is given; one of them is enough. The
 * caller's `style` can change the top corners, but not the bottom ones once `blank` is set.
 */
export function CardImage({ blank = false, style, ...props }: CardImageProps) {
  const { width, height } = props;
  return (
    <Image
      {...props}
      style={[!width && !height && styles.fill, styles.topCorners, style, blank && styles.bottomCorners]}
    />
  );
}

export function CardInfo({ children }: { children?: ReactNode }) {
  return <View style={styles.info}>{children}</View>;
}

const styles = ScaledStyleSheet.create({
  shadow: shadows.quarvelBoxShadow,
  border: { borderWidth: '1@s', borderColor: '$colors-baseTint' },
  card: { backgroundColor: '$colors-baseWhite', borderRadius: '@borderRadiusMedium' },
  fill: { width: '100%', height: '100%' },
  topCorners: { borderTopLeftRadius: '@borderRadiusMedium', borderTopRightRadius: '@borderRadiusMedium' },
  bottomCorners: {
    borderBottomLeftRadius: '@borderRadiusMedium',
    borderBottomRightRadius: '@borderRadiusMedium',
  },
  info: { padding: '@medium' },
});

export const Card = Object.assign(BaseCard, { Image: CardImage, Info: CardInfo });
