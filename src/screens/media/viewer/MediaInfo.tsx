import { format } from 'date-fns/format';
import { deleteMediaItem, getWriteResult } from '@/actions/write';
import { ActionButton, readableColumn, Text, useInsetsPadding, View } from '@/components';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useNotice } from '@/navigation/toast/useNotice';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { selectModelsByTypeById } from '@/store/models/modelsSelectors';
import { getParents } from '@/store/models/modelTypes';
import type { Campground, MediaItem } from '@/store/models/resources';
import type { JoinedMediaItem } from '@/store/models/selectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';
import type { RootState } from '@/store/types';
import { getFirstNameFromName } from '@/utils/getFirstNameFromName';
import { useShare } from '../../campground/share/useShare';
import { UserAvatar } from '../../profile/avatar';
import { ReportButton } from '../../review/ReportButton';
import { isImage } from '../mediaInfo';

const placeTypes = ['campgrounds', 'waterStations', 'dumpStations'];

/** The campground or station that a photo or video shows. */
function selectPlaceOfMedia(state: RootState, item: MediaItem) {
  const parent = getParents(item).find(({ type }) => placeTypes.includes(type));
  const places = parent && selectModelsByTypeById(state)[parent.type];
  return places?.[String(parent?.id)] as Campground | undefined;
}

interface Props {
  item: JoinedMediaItem;
  /** The viewer has nothing to show without it. */
  isOnly: boolean;
  minHeight: number;
}

function useDeletePrompt({ item, isOnly }: Props, placeName = 'this place') {
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  const showNotice = useNotice();
  const what = isImage(item) ? 'photo' : 'video';
  const deleteIt = async () => {
    if (isOnly) navigation.goBack();
    const { status } = await dispatch(getWriteResult(deleteMediaItem(item.id)));
    if (status === 'failed') showNotice(`Your ${what} could not be deleted.`);
  };
  return () =>
    dispatch(
      showPrompt({
        title: `Delete ${what}`,
        description: `Are you sure you want to delete your ${what} of ${placeName}?`,
        leftButtonConfig: { label: 'Cancel' },
        rightButtonConfig: { label: 'Delete', action: deleteIt, fontColor: '$colors-interactionErrorRed' },
      }),
    );
}

/** Who made a photo or video, when, and what can be done with it. */
export function MediaInfo(props: Props) {
  const { item, minHeight } = props;
  const { user } = item.meta;
  const { bottom } = useInsetsPadding();
  const place = useAppSelector((state) => selectPlaceOfMedia(state, item));
  const isAuthor = useIsCurrentUser(user?.id);
  const askToDelete = useDeletePrompt(props, place?.name);
  const { shareModel } = useShare();
  const share = () =>
    // A sheet that is closed without sharing may fail.
    shareModel({ type: 'mediaItems', mediaItem: item, campground: place ?? {} }).catch(() => undefined);
  return (
    <View.Column flex={1} backgroundColor="$colors-baseWhite" style={{ minHeight, paddingBottom: bottom }}>
      <View.Column paddingTop="mediumLarge" paddingHorizontal="mediumLarge" style={readableColumn}>
        <UserAvatar
          avatarUrl={user?.avatarUrl}
          name={getFirstNameFromName(user?.name)}
          userId={user?.id}
          size="large"
        />
        {item.createdAt && (
          <Text.BodySmall textAlign="left" marginTop="mediumSmall">
            {format(new Date(item.createdAt), 'MMMM dd, yyyy')}
          </Text.BodySmall>
        )}
        {item.caption && (
          <Text.BodySmall textAlign="left" marginTop="small">
            {item.caption}
          </Text.BodySmall>
        )}
        <View.Row marginTop="medium" flexWrap="wrap" columnGap="mediumLarge" rowGap="base">
          {isAuthor && (
            <ActionButton
              id="delete"
              label="Delete"
              icon="trashCan"
              eventID="delete_media"
              onPress={askToDelete}
            />
          )}
          <ActionButton id="share" label="Share" icon="share" eventID="share_media" onPress={share} />
          {!isAuthor && (
            <ReportButton resource={{ subjectId: item.id, subjectType: isImage(item) ? 'Photo' : 'Video' }} />
          )}
        </View.Row>
      </View.Column>
    </View.Column>
  );
}
