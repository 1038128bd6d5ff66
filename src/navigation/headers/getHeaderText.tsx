import { Text, type TypographyName, styles as textStyles } from '@/components/text';

interface Props {
  text?: string;
  labelStyle?: TypographyName;
  bodySemiBold?: boolean;
}

export function getHeaderText({ text, labelStyle, bodySemiBold = false }: Props) {
  if (!text) return null;
  const Title = bodySemiBold ? Text.BodySemiBold : Text.TitleSmall;
  return (
    <Title
      numberOfLines={1}
      accessibilityRole="header"
      fontColor="$colors-baseBrown"
      style={labelStyle && textStyles[labelStyle]}
    >
      {text}
    </Title>
  );
}
