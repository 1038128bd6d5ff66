/*
 * Gives the rows of the search list a common shape: a thumbnail, then text that takes the
 * remaining width and is cut after one line.
 */
import type { ReactNode } from 'react';
import { ScaledStyleSheet, Text, View } from '@/components';

interface Props {
  thumbnail: ReactNode;
  title?: string;
  subtitle?: string;
}

/**
 * Its size does not depend on the children, so titles line up even beside an empty box.
 */
export function ThumbnailBox({ children }: { children?: ReactNode }) {
  return <View style={styles.box}>{children}</View>;
}

/** A row of the search list: a small picture, and up to two lines of text. */
export function RowLayout({ thumbnail, title, subtitle }: Props) {
  // Without a subtitle no second line is drawn, and the title is centred against the thumbnail.
  return (
    <View.Row alignItems="center" marginHorizontal="medium" paddingVertical="base" gap="mediumSmall">
      {thumbnail}
      <View.Column flex={1}>
        <Text.BodySmallSemiBold numberOfLines={1}>{title}</Text.BodySmallSemiBold>
        {subtitle ? (
          <Text.BodyXSmall numberOfLines={1} fontColor="$colors-baseGray">
            {subtitle}
          </Text.BodyXSmall>
        ) : null}
      </View.Column>
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({
  box: {
    width: '48@s',
    height: '48@s',
    borderRadius: '@borderRadiusMedium',
    backgroundColor: '$colors-baseNeutral',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
