/*
 * Shows a user's photos and videos, with a link to all of them when there are many, and on one's
 * own profile a way to add more. The stored media are filtered for display, while a fetch starts
 * unless the user is known to have none. When nothing is stored, the placeholder speaks for the
 * state of that fetch.
 */
import { getUserMedia } from '@/actions/fetch';
import { FetchPlaceholder } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useFilteredByAvailable } from '@/offline/useFilteredByAvailable';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';
import { PROFILE_MEDIA_ITEM_COUNT } from '@/utils/counts';
import { useNavToAutoComplete } from '../../campground/useNavToAutoComplete';
import { MediaScroll } from '../../media/MediaScroll';
import { UserSectionHeader } from '../UserSectionHeader';
import { useUserMedia } from '../useUser';
import { AddLink } from './AddLink';
import { NothingYet } from './NothingYet';
import { ProfileSection } from './ProfileSection';
import type { SectionProps } from './User';
import { useSectionLoad } from './useSectionLoad';

export function UserMedia({ user: { id, name, photosCount, videosCount } }: SectionProps) {
  const isOwn = useIsCurrentUser(id);
  // The unfiltered list decides between the media and the placeholder; the filtered one is what
  // gets drawn.
  const media = useUserMedia();
  const shown = useFilteredByAvailable(media);
  // For the sum a missing count passes as 0, but that alone must not be read as having no media,
  // which is why the next check asks for real zeros.
  const mediaCount = (photosCount ?? 0) + (videosCount ?? 0);
  // The device's own copy of a user has no counts.
  const hasNone = photosCount === 0 && videosCount === 0;
  // Counts of 0 and 0 skip the request, while undefined ones still lead to it.
  const fetched = useSectionLoad(id && !hasNone ? getUserMedia(id) : null, photosCount, videosCount);
  const navigation = useSafeNavigation();
  const { navToAutoCompleteForDetail } = useNavToAutoComplete();
  const who = isOwn ? 'You' : name || 'User';
  // At or below the limit the spread value is false, which adds no props, and the heading stands
  // without its link.
  return (
    <ProfileSection>
      <UserSectionHeader
        heading={isOwn ? 'My Photos & Videos' : 'Photos & Videos'}
        {...((shown.length || mediaCount) > PROFILE_MEDIA_ITEM_COUNT && {
          actionText: `See All ${shown.length}`,
          action: () => navigation.navigate('AllMedia', { type: 'users', userId: id, mediaCount }),
        })}
      />
      {media.length > 0 ? (
        <MediaScroll type="users" media={shown} displayAll />
      ) : (
        <FetchPlaceholder
          isInline
          fetched={fetched}
          failureText="The photos couldn’t be loaded."
          empty={<NothingYet>{`${who} have not added any photos or videos to any campgrounds`}</NothingYet>}
        />
      )}
      {isOwn && (
        <AddLink
          label="Post a Photo or Video"
          eventID="profile_media_post"
          onPress={navToAutoCompleteForDetail}
        />
      )}
    </ProfileSection>
  );
}
