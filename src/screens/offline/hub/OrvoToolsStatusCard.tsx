import type { ReactNode } from 'react';
import {
  Card,
  type ColorToken,
  colorParser,
  EventedTouchableOpacity,
  Icon,
  ScaledStyleSheet,
  Text,
  View,
} from '@/components';

interface CardProps {
  onPress(): unknown;
  eventID: string;
  /** Of the strip at the left edge. */
  backgroundColor: ColorToken;
  contents: ReactNode;
}

/** A row of the benefits hub that tells how something stands and leads to it. */
export const OrvoToolsStatusCard = ({ onPress, eventID, backgroundColor, contents }: CardProps) => (
  <Card border marginBottom="medium">
    <EventedTouchableOpacity eventID={eventID} testID={eventID} onPress={onPress}>
      <View.Row alignItems="center">
        <View style={[styles.strip, { backgroundColor: colorParser(backgroundColor) }]} />
        <View.Column flex paddingVertical="medium" paddingLeft="mediumLarge" paddingRight="base">
          {contents}
        </View.Column>
        <View.Column paddingRight="medium">
          <Icon icon="chevronRight" tintColor="$colors-baseBrown" />
        </View.Column>
      </View.Row>
    </EventedTouchableOpacity>
  </Card>
);

interface ContentsProps {
  customContents?: ReactNode;
  title?: string;
  subtitle?: string;
}

export function OrvoToolsStatusCardContents({ customContents, title, subtitle }: ContentsProps) {
  if (customContents) return customContents;
  return (
    <>
      <Text.Body textAlign="left">{title}</Text.Body>
      {Boolean(subtitle) && (
        <Text.BodySmall textAlign="left" fontColor="$colors-baseGray">
          {subtitle}
        </Text.BodySmall>
      )}
    </>
  );
}

const styles = ScaledStyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: '@base',
    borderTopLeftRadius: '@borderRadiusMedium',
    borderBottomLeftRadius: '@borderRadiusMedium',
  },
});
