import { PlainScreen } from '@/navigation/PlainScreen';

export const SelectLocation = () => <PlainScreen title="Location" />;
