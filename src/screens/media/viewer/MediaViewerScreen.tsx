import { useState } from 'react';
import { FetchPlaceholder, Text, View } from '@/components';
import { HeaderTypes, useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import type { JoinedMediaItem } from '@/store/models/selectors';
import { getFirstNameFromName } from '@/utils/getFirstNameFromName';
import { useMedia } from '../useMedia';
import { pickSubjectType, useFirstLoad } from '../useSubject';
import { MediaViewer } from './MediaViewer';

function getTitle({ mediaType, meta }: JoinedMediaItem) {
  const name = getFirstNameFromName(meta.user?.name);
  return name ? `${name}'s ${mediaType}` : '';
}

interface LoadedProps {
  media: JoinedMediaItem[];
  /** The item to begin with. */
  activeMediaItemId?: string;
  getMediaForSubject(): void;
}

function LoadedViewer({ media, activeMediaItemId, getMediaForSubject }: LoadedProps) {
  const [chosenIndex, setCurrentIndex] = useState(() =>
    Math.max(
      media.findIndex(({ id }) => id === activeMediaItemId),
      0,
    ),
  );
  // The last item may have been deleted.
  const currentIndex = Math.min(chosenIndex, media.length - 1);
  const [onScroll, onSubHeaderLayout] = useAnimatedHeader({
    title: getTitle(media[currentIndex]),
    leftBack: true,
    type: HeaderTypes.Transparent,
  });
  return (
    <MediaViewer
      media={media}
      currentIndex={currentIndex}
      setCurrentIndex={setCurrentIndex}
      onScrollEnd={getMediaForSubject}
      onScroll={onScroll}
      onSubHeaderLayout={onSubHeaderLayout}
    />
  );
}

const nothing = <Text.Body textAlign="center">There are no photos here.</Text.Body>;

/** The photos and videos of a place, user or review, one at a time. */
export function MediaViewerScreen() {
  const { type: asked, activeMediaItemId } = useRouteParams<'MediaViewer'>();
  const type = pickSubjectType(asked, ['campgrounds', 'users', 'reviews']);
  const { media, fetched, getMediaForSubject } = useMedia(type);
  useFirstLoad(type, media, fetched);
  if (media.length > 0) return <LoadedViewer {...{ media, activeMediaItemId, getMediaForSubject }} />;
  return <EmptyViewer fetched={fetched} />;
}

function EmptyViewer({ fetched }: Pick<ReturnType<typeof useMedia>, 'fetched'>) {
  useAnimatedHeader({ leftBack: true });
  return (
    <View.Column flex={1} justifyContent="center" padding="mediumLarge" backgroundColor="$colors-baseWhite">
      <FetchPlaceholder fetched={fetched} empty={nothing} failureText="The photos couldn’t be loaded." />
    </View.Column>
  );
}
