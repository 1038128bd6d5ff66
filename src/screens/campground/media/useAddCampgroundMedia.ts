import { useActionSheet } from '@expo/react-native-action-sheet';
import { getWriteResult, postMediaItem } from '@/actions/write';
import { isRequestError } from '@/api/errors';
import { colorParser, styles as textStyles, useGuardedCallback } from '@/components';
import { usePermissions } from '@/map/permissions';
import { useAppStoreReview } from '@/navigation/appReview/useAppStoreReview';
import { selectPromptConfig } from '@/navigation/prompt/promptSlice';
import { useNotice } from '@/navigation/toast/useNotice';
import { useAuthProtectedCallback } from '@/screens/auth/gates/useAuthProtectedCallback';
import type { PickedMedia } from '@/screens/media/MediaPicker';
import { useMediaPicker } from '@/screens/media/useMediaPicker';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { campgroundMediaAddCompleteEvent } from '@/services/analytics/eventNames';
import { useAppStore } from '@/store/react';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';

interface Target {
  id?: string;
  name?: string | null;
}

const sheet = {
  title: 'Select Photos/Videos or Take a Photo',
  options: ['Choose from Library...', 'Take Photo...', 'Cancel'],
  cancelButtonIndex: 2,
  textStyle: { ...textStyles.body, color: colorParser('$colors-baseBrown') },
  titleTextStyle: { ...textStyles.bodySmall, color: colorParser('$colors-baseGray') },
};

/** Lets the user add a photo or video to a campground, after signing in where that is needed. */
export function useAddCampgroundMedia({ id, name }: Target, referralScreen?: string) {
  const { dispatch, getState } = useAppStore();
  const { showActionSheetWithOptions } = useActionSheet();
  const { requestPermission } = usePermissions();
  const { openPicker, openCamera } = useMediaPicker();
  const { increment } = useAppStoreReview();
  const showNotice = useNotice();

  const post = async (picked: PickedMedia, authorId: string | null) => {
    const own = { authorId, pendingUserId: authorId };
    const draft = { ...picked, ...own, subjectType: 'Campground', subjectId: id };
    const result = await dispatch(getWriteResult(postMediaItem(draft)));
    const what = picked.mediaType.toLowerCase();
    if (result.status === 'failed') {
      if (result.error && !isRequestError(result.error)) throw result.error;
      // A prompt has told of a file that is gone.
      if (!selectPromptConfig(getState())) showNotice(`Your ${what} could not be added to ${name}.`);
      return;
    }
    increment('campgroundMediaUploadCount');
    showNotice(
      result.status === 'stored'
        ? `Successfully added your ${what} to ${name}!`
        : `Your ${what} will be added to ${name} when it can be sent.`,
    );
    AnalyticsService.event(campgroundMediaAddCompleteEvent, {
      campgroundId: id,
      mediaType: picked.mediaType,
    });
  };

  const choose = useGuardedCallback(
    async (index?: number) => {
      const isLibrary = index === 0;
      if (index === undefined || index === sheet.cancelButtonIndex) return;
      if (!(await requestPermission(isLibrary ? 'media' : 'camera'))) return;
      // Another user may have signed in by the time that it is ready.
      const authorId = selectCurrentUserId(getState());
      const [picked] = isLibrary
        ? await openPicker({ multiple: false })
        : await openCamera({ multiple: false, mediaType: 'photo' });
      if (picked) await post(picked, authorId);
    },
    [openPicker, openCamera, requestPermission, post],
  );

  return useAuthProtectedCallback(() => showActionSheetWithOptions(sheet, choose), {
    resumeAfterAuth: true,
    screenModeOverride: 'screen',
    referralScreen,
    resetAfterRun: true,
  });
}
