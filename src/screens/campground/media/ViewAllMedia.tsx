import { useContext } from 'react';
import { EventedTouchableOpacity, ScaledStyleSheet } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuthProtectedCallback } from '@/screens/auth/gates/useAuthProtectedCallback';
import { Caption } from '@/screens/media/viewer/Caption';
import { CampgroundDetailsStackContext } from '../details/CampgroundDetailsStackContext';
import { useCampground } from '../details/useCampground';

/** The way from the photos of a place to the grid of all of them. */
export function ViewAllMedia({ label }: { label: string }) {
  const navigation = useSafeNavigation();
  const { locationType } = useContext(CampgroundDetailsStackContext);
  const { photosCount, videosCount } = useCampground();
  const openGrid = useAuthProtectedCallback(
    () => {
      const mediaCount = (photosCount ?? 0) + (videosCount ?? 0);
      navigation.navigate('AllMedia', {
        type: 'campgrounds',
        mediaCount,
        ...(locationType && { locationType }),
      });
    },
    { resumeAfterAuth: true, screenModeOverride: 'screen', referralScreen: 'CampgroundDetails' },
  );
  return (
    <EventedTouchableOpacity eventID="all_media_open" onPress={() => openGrid()} style={styles.corner}>
      <Caption label={label} />
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({ corner: { position: 'absolute', right: '5%', bottom: '@base' } });
