import { PlainScreen } from '@/navigation/PlainScreen';

export const UnsavedChanges = () => <PlainScreen title="UnsavedChanges" />;
