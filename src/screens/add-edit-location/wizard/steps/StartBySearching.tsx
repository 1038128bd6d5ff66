import { PlainScreen } from '@/navigation/PlainScreen';

export const StartBySearching = () => <PlainScreen title="StartBySearching" />;
