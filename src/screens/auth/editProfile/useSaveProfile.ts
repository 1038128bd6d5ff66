import { useState } from 'react';
import { uploadAvatar } from '@/actions/uploads/uploadAvatar';
import { getWriteResult, patchUser } from '@/actions/write';
import { useNotice } from '@/navigation/toast/useNotice';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { selectCurrentUser } from '@/store/models/selectors';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppDispatch, useAppStore } from '@/store/react';
import { QuarvelError } from '@/utils/errors';
import { useCloseScreen } from '../exits/useCloseScreen';
import { type ProfileChanges, toChangeset } from './profileValues';

export interface Photo {
  mediaUrl?: string | null;
  path?: string;
}

/** Uploads a new photo, saves the profile with it, and closes the screen. */
export function useSaveProfile(photo: Photo) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const showNotice = useNotice();
  const [isSaving, setIsSaving] = useState(false);

  const save = async (changes: ProfileChanges) => {
    setIsSaving(true);
    const user = selectCurrentUser(store.getState());
    const isNewPhoto = Boolean(photo.path) && photo.mediaUrl !== user?.avatarUrl;
    // Without a connection the storage service would go on trying for minutes.
    const canUpload = isNewPhoto && !selectIsOffline(store.getState());
    const upload = canUpload ? await uploadAvatar(photo) : undefined;
    const result = await dispatch(getWriteResult(patchUser(toChangeset(user, changes, upload))));
    setIsSaving(false);

    if (result.status !== 'stored') {
      const error =
        (result.status === 'failed' && result.error) || new QuarvelError('The server has no answer');
      return AnalyticsService.exception('user_profile_edit_failed', error);
    }
    close();
    AnalyticsService.event('user_profile_edit', { properties: Object.keys(changes) });
    if (isNewPhoto && !upload) showNotice('Your profile is saved, but the photo could not be uploaded.');
  };

  return { isSaving, save };
}
