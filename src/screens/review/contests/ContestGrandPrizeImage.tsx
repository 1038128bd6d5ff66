import { useEffect, useState } from 'react';
import { Image as PlatformImage } from 'react-native';
import { Image, View } from '@/components';
import { useGrandPrizeSponsor } from '@/screens/campground/reviews/useGrandPrizeSponsor';
import { useAppSelector } from '@/store/react';
import { selectActiveContest, selectActiveSponsors } from '../contestSelectors';

const HEIGHT = 120;
const UNKNOWN_WIDTH = 286;

/** As wide as a picture of the given height is by its own proportions. */
function useWidth(uri?: string | null) {
  const [width, setWidth] = useState(UNKNOWN_WIDTH);
  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    const take = (own: number, ownHeight: number) => {
      if (isCurrent && own > 0 && ownHeight > 0) setWidth((HEIGHT * own) / ownHeight);
    };
    PlatformImage.getSize(uri, take, () => undefined);
    return () => {
      isCurrent = false;
    };
  }, [uri]);
  return width;
}

export function ContestGrandPrizeImage() {
  const contest = useAppSelector(selectActiveContest);
  const { adImageUrl } = useGrandPrizeSponsor(contest, useAppSelector(selectActiveSponsors));
  const width = useWidth(adImageUrl);
  if (!adImageUrl) return null;
  return (
    <View.Column alignItems="center" alignSelf="stretch" backgroundColor="$colors-baseNeutral">
      <Image
        uri={adImageUrl}
        width={width}
        height={HEIGHT}
        resizeMode="contain"
        accessibilityLabel="The grand prize"
        style={{ maxWidth: '100%' }}
      />
    </View.Column>
  );
}
