import { PlainScreen } from '@/navigation/PlainScreen';

export const ChooseLocationType = () => <PlainScreen title="ChooseLocationType" />;
