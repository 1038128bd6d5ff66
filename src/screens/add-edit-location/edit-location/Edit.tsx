import { PlainScreen } from '@/navigation/PlainScreen';

export const Edit = () => <PlainScreen title="Edit Location" />;
