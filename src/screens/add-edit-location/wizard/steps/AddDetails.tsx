import { PlainScreen } from '@/navigation/PlainScreen';

export const AddDetails = () => <PlainScreen title="AddDetails" />;
