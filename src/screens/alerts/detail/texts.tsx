import type { ReactNode } from 'react';
import { ScaledStyleSheet, Text, View } from '@/components';

interface TextProps {
  children: ReactNode;
}

interface SectionProps extends TextProps {
  title?: string;
}

/** A part of the page, ruled off from the next one. */
export const Section = ({ title, children }: SectionProps) => (
  <View.Column marginHorizontal="medium" paddingVertical="mediumLarge" style={styles.ruled}>
    {title && (
      <Text.BodyBold accessibilityRole="header" style={styles.heading}>
        {title}
      </Text.BodyBold>
    )}
    {children}
  </View.Column>
);

export const SpecialHeading = ({ children }: TextProps) => (
  <Text.TitleXSmallSans textAlign="left">{children}</Text.TitleXSmallSans>
);

export const Accent = ({ children }: TextProps) => (
  <Text.BodySemiBold fontColor="$colors-interactionPrimary">{children}</Text.BodySemiBold>
);

const styles = ScaledStyleSheet.create({
  ruled: { borderBottomWidth: '@borderWidth', borderBottomColor: '$colors-baseTint' },
  heading: { lineHeight: 22 },
});
