import { PlainScreen } from '@/navigation/PlainScreen';

export const DropPinContainer = () => <PlainScreen title="Add Location" />;
