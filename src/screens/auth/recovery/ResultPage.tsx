import type { ReactNode } from 'react';
import { Button, Image, readableColumn, Text, useInsetsPadding, View } from '@/components';

interface Props {
  image: { uri: string; width: number; height: number };
  title?: string;
  children: ReactNode;
  button: { id: string; eventID: string; label: string; onPress(): void };
}

/** A page that says how a step went, with one way on. */
export function ResultPage({ image, title, children, button: { label, ...button } }: Props) {
  const { header, bottom } = useInsetsPadding();
  return (
    <View.Column
      flex={1}
      backgroundColor="$colors-baseWhite"
      style={{ paddingTop: header, paddingBottom: bottom }}
    >
      <View.Column flex={1} alignItems="center" justifyContent="center" padding="mediumLarge">
        {title && (
          <Text.SubHeader marginBottom="mediumLarge" accessibilityRole="header">
            {title}
          </Text.SubHeader>
        )}
        {/* On a low screen the picture gives way to the text. */}
        <Image {...image} resizeMode="contain" marginBottom="mediumLarge" style={{ flexShrink: 1 }} />
        <Text.Body textAlign="center">{children}</Text.Body>
      </View.Column>
      <View.Column paddingHorizontal="mediumLarge" style={readableColumn}>
        <Button.Primary fullWidth {...button}>
          <Text.CtaButton fontColor="$colors-baseWhite">{label}</Text.CtaButton>
        </Button.Primary>
      </View.Column>
    </View.Column>
  );
}
