import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useState } from 'react';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { EventedTouchableOpacity } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { JoinedMediaItem } from '@/store/models/selectors';
import { useAuthProtectedCallback } from '../auth/gates/useAuthProtectedCallback';
import { CampgroundDetailsStackContext } from '../campground/details/CampgroundDetailsStackContext';
import { Media } from './Media';
import type { SubjectType } from './useSubject';

interface Props {
  type: SubjectType;
  mediaItem: JoinedMediaItem;
  imageWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ImageStyle>;
}

const SHARE_OF_FRAME = 0.4;

/** A preview that opens the viewer. */
export function MediaItem({ type, mediaItem, imageWidth, containerStyle, style }: Props) {
  const frame = useSafeAreaFrame();
  const width = imageWidth ?? frame.width;
  const navigation = useSafeNavigation();
  const place = useContext(CampgroundDetailsStackContext);
  // While the viewer shows the photo, its preview is not there.
  const [opacity, setOpacity] = useState(1);
  useFocusEffect(useCallback(() => setOpacity(1), []));

  const openViewer = useAuthProtectedCallback(
    () => {
      const { locationType } = place;
      const params = { type, activeMediaItemId: mediaItem.id, ...(locationType && { locationType }) };
      navigation.navigate('MediaViewer', params);
      setOpacity(0);
    },
    {
      resumeAfterAuth: true,
      screenModeOverride: 'screen',
      referralScreen: type === 'campgrounds' && place.id ? 'CampgroundDetails' : undefined,
    },
  );
  return (
    <EventedTouchableOpacity eventID="media" eventData={{ mediaItemId: mediaItem.id }} onPress={openViewer}>
      <Media
        mediaItem={mediaItem}
        isPreview
        width={width}
        height={frame.height * SHARE_OF_FRAME}
        containerStyle={containerStyle}
        style={[{ opacity, width }, style]}
      />
    </EventedTouchableOpacity>
  );
}
