import { useSafeNavigation } from '@/navigation/useSafeNavigation';

/** Leaves what is open for the list of alerts in its tab. */
export function useOpenMyAlerts() {
  const navigation = useSafeNavigation();
  return () => navigation.navigate('Root', { screen: 'Alerts', params: { screen: 'MyQuarvelAlerts' } });
}
