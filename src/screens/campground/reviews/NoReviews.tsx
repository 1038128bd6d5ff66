import { Image, Text, View } from '@/components';
import { buildSettings } from '@/utils/buildSettings';

const BADGE = `${buildSettings.AWS_PROD_PHOTOS_URL}/badges/explorer.png`;

/** Invites the first review of a place. */
export function NoReviews({ name }: { name?: string }) {
  return (
    <>
      <Text.Body textAlign="left">{`There are no reviews of ${name}`}</Text.Body>
      <View.Row alignItems="center" gap="medium" marginTop="mediumLarge">
        <Image uri={BADGE} width="largeXLarge" height="largeXLarge" scaleVertically resizeMode="contain" />
        <View.Column flex={1} gap="small">
          <Text.TitleSmall textAlign="left">Earn an Explorer Badge!</Text.TitleSmall>
          <Text.Body textAlign="left">Be the first person to review this campground!</Text.Body>
        </View.Column>
      </View.Row>
      <View.Divider marginVertical="mediumLarge" />
    </>
  );
}
