import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useAppDispatch } from '@/store/react';

/** Asks before unsaved changes are left behind. */
export function useLeavePrompt(onExit?: () => void) {
  const dispatch = useAppDispatch();
  // Forms in a sheet may stand outside every screen.
  const navigation = useContext(NavigationContext);
  return useCallback(() => {
    dispatch(
      showPrompt({
        title: 'Are you sure you want to leave?',
        description: 'Your changes will not be saved.',
        leftButtonConfig: { label: 'Cancel' },
        rightButtonConfig: { label: 'Exit', action: onExit ?? (() => navigation?.goBack()) },
      }),
    );
  }, [dispatch, navigation, onExit]);
}
