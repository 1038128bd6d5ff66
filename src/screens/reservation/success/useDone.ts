import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useHeldScreen } from '@/navigation/useHeldScreen';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

/** The receipt has one way out, to the page on which the booking began: any way back would lead to the payment. */
export function useDone() {
  const navigation = useNavigation();
  const { navigate } = useSafeNavigation();
  const [isDone, setIsDone] = useState(false);
  useHeldScreen(!isDone);
  useEffect(() => {
    if (!isDone) return;
    const flow = navigation.getParent();
    if (flow?.canGoBack()) flow.goBack();
    else navigate('Root');
  }, [isDone, navigation, navigate]);
  return () => setIsDone(true);
}
