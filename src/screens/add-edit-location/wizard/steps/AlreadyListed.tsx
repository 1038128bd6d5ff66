import { PlainScreen } from '@/navigation/PlainScreen';

export const AlreadyListed = () => <PlainScreen title="AlreadyListed" />;
