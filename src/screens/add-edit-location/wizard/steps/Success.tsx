import { PlainScreen } from '@/navigation/PlainScreen';

export const Success = () => <PlainScreen title="Success" />;
