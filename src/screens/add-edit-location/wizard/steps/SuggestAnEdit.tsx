import { PlainScreen } from '@/navigation/PlainScreen';

export const SuggestAnEdit = () => <PlainScreen title="SuggestAnEdit" />;
