import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  useFocusEffect,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useAppStore } from '@/store/react';
import type { RequestError } from '@/store/requests/types';
import { ReviewDraft } from './ReviewDraft';
import { ReviewWizardContext } from './ReviewWizardContext';

/** A draft lives as long as its wizard. */
function useReviewDraft() {
  const store = useAppStore();
  const [draft] = useState(() => new ReviewDraft(store));
  useEffect(() => {
    const unfollow = draft.follow();
    return () => {
      unfollow();
      draft.onClose?.();
      draft.discard();
    };
  }, [draft]);
  useFocusEffect(draft.resume);
  return draft;
}

/** One save at a time, whichever step began it. */
function useSave() {
  const isRunning = useRef(false);
  const [isSaving, setIsSaving] = useState(false);
  const save = useCallback(async (run: () => Promise<void>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsSaving(true);
    try {
      await run();
    } finally {
      isRunning.current = false;
      setIsSaving(false);
    }
  }, []);
  return { isSaving, save };
}

/** Several picks can be under way. */
function usePrepare() {
  const [count, setCount] = useState(0);
  const prepare = useCallback(async (run: () => Promise<void>) => {
    setCount((before) => before + 1);
    try {
      await run();
    } finally {
      setCount((before) => before - 1);
    }
  }, []);
  return { isPreparing: count > 0, prepare };
}

function useExit(draft: ReviewDraft) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  return useCallback(() => {
    navigation.dispatch((state) => {
      const routes = state.routes.filter((route) => route.key !== key);
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
    draft.discard();
  }, [navigation, key, draft]);
}

export function ReviewWizardProvider({ children }: { children: ReactNode }) {
  const draft = useReviewDraft();
  const { isSaving, save } = useSave();
  const { isPreparing, prepare } = usePrepare();
  const [mediaErrors, setMediaErrors] = useState<RequestError[]>([]);
  const exit = useExit(draft);
  const wizard = useMemo(
    () => ({ draft, save, isSaving, prepare, isPreparing, mediaErrors, setMediaErrors, exit }),
    [draft, save, isSaving, prepare, isPreparing, mediaErrors, exit],
  );
  return <ReviewWizardContext value={wizard}>{children}</ReviewWizardContext>;
}
