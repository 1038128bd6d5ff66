import type { LayoutChangeEvent } from 'react-native';
import { ScaledStyleSheet, Text, View } from '@/components';
import { Logo } from '@/navigation/Logo';

/** The ground of the sign-up forms. */
export const { background: backgroundStyle } = ScaledStyleSheet.create({
  background: { backgroundColor: '$colors-baseNeutral' },
});

interface Props {
  children: string;
  onLayout?(event: LayoutChangeEvent): void;
}

/** The brand above a page's own title. */
export const LogoTitle = ({ children, onLayout }: Props) => (
  <View.Column alignItems="center" paddingTop="mediumLarge" onLayout={onLayout}>
    <Logo type="brownText" />
    <Text.SubHeader marginTop="mediumLarge" marginBottom="medium" accessibilityRole="header">
      {children}
    </Text.SubHeader>
  </View.Column>
);
