import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useCloseScreen } from '@/screens/auth/exits/useCloseScreen';

/**
 * Closes the wizard from its own route. A browser's history can bring back the steps of a wizard that was closed, but
 * not what was entered: such a wizard closes at once.
 */
export function useWizardExit() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  const exit = useLatestCallback(useCloseScreen());
  const [isOver] = useState(() =>
    navigation.getState().routes.some((route) => route.key === key && route.state !== undefined),
  );
  useLayoutEffect(() => {
    if (isOver) exit();
  }, [isOver, exit]);
  return { exit, isOver };
}
