import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

/** Thanks the user, at once or when this step is in front again. */
export function useOpenSuccess() {
  const { mode = 'public', editMode } = useRouteParams<'Edit'>();
  const { navigate } = useSafeNavigation();
  const [isDone, setIsDone] = useState(false);
  const goOn = useLatestCallback(() => {
    if (!isDone) return;
    setIsDone(false);
    navigate('AddEditLocation', { screen: 'Success', params: { mode, edit: true, editMode } });
  });
  useFocusEffect(useCallback(() => void (isDone && goOn()), [isDone, goOn]));
  return () => setIsDone(true);
}
