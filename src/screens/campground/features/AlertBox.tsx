import type { Alert } from '@/store/models/resources';

interface Props {
  id: string;
  alerts: Alert[];
}

export function AlertBox(_props: Props) {
  return null;
}
