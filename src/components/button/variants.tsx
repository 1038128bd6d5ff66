/*
 * Wraps `BaseButton` in ready-made looks, which differ mainly in the order of their style lists.
 * React Native lets a later entry of a style array win, so a variant's own style placed last is
 * fixed, while one placed first is a default. Props work the same way: what a caller passes after
 * a preset spinner colour or label replaces it.
 */
import { Icon } from '../icon';
import { Image } from '../image';
import { Text } from '../text';
import { type ColorToken, colorParser, ScaledStyleSheet } from '../theme';
import { View } from '../view';
import { BaseButton, type ButtonProps } from './Button';

/** A white spinner would be lost on a light button. */
const spinnerColor = '$colors-interactionPrimary';

/** Its fill can't be changed by the caller. */
export const Primary = ({ style, ...props }: ButtonProps) => (
  <BaseButton {...props} style={[style, styles.primary]} />
);

/**
 * Here the caller's style comes last, so it can change both the border and the fill.
 */
export const Outline = ({ style, ...props }: ButtonProps) => (
  <BaseButton spinnerColor={spinnerColor} {...props} style={[styles.outline, style]} />
);

/**
 * The transparent fill is applied last and holds against a `backgroundColor` from the caller.
 */
export const Unstyled = ({ style, ...props }: ButtonProps) => (
  <BaseButton spinnerColor={spinnerColor} {...props} style={[style, styles.unstyled]} />
);

/**
 * The icon stands as a child after the spread, so it replaces any `children` that a caller passes.
 */
export const Close = ({ style, ...props }: ButtonProps) => (
  <BaseButton accessibilityLabel="Close" {...props} style={[styles.close, style]}>
    <Icon icon="close" size="mediumSmall" tintColor="$colors-baseBrown" />
  </BaseButton>
);

export interface AuthButtonProps extends ButtonProps {
  title: string;
  /** Picture of the provider's logo. */
  uri: string;
  /**
   * Tints the logo; without it the picture keeps its own colours.
   */
  tintColor?: ColorToken;
  fontColor?: ColorToken;
  backgroundColor?: ColorToken;
  border?: boolean;
}

export function Auth({
  title,
  uri,
  tintColor,
  fontColor,
  backgroundColor = '$colors-baseWhite',
  border,
  style,
  ...props
}: AuthButtonProps) {
  const ownStyle = [
    styles.auth,
    { backgroundColor: colorParser(backgroundColor) },
    border && styles.authBorder,
  ];
  // A given `style` replaces `ownStyle` as a whole instead of being merged with it.
  // `backgroundColor` and `border` then have no effect, and the row layout has to come from the
  // caller.
  return (
    <BaseButton spinnerColor={spinnerColor} {...props} style={style ?? ownStyle}>
      <View style={styles.logo}>
        <Image
          uri={uri}
          width="mediumLarge"
          height="mediumLarge"
          resizeMode="contain"
          style={tintColor && { tintColor: colorParser(tintColor) }}
        />
      </View>
      <Text.CtaButton fontColor={fontColor}>{title}</Text.CtaButton>
    </BaseButton>
  );
}

const styles = ScaledStyleSheet.create({
  primary: { backgroundColor: '$colors-interactionPrimary' },
  outline: {
    backgroundColor: 'transparent',
    borderWidth: '@borderWidth',
    borderColor: '$colors-interactionPrimary',
  },
  unstyled: { backgroundColor: 'transparent', paddingHorizontal: '@none' },
  close: { backgroundColor: 'transparent', position: 'absolute', top: 0, right: 0 },
  auth: {
    flexDirection: 'row',
    width: '100%',
    minWidth: '100%',
    justifyContent: 'center',
    alignItems: 'center',
    marginBottom: '@medium',
  },
  authBorder: { borderWidth: '1@s', borderColor: '$colors-baseGray' },
  logo: { position: 'absolute', left: 0, padding: '@base' },
});
