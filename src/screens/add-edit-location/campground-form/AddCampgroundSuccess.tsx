import { PlainScreen } from '@/navigation/PlainScreen';

export const AddCampgroundSuccess = () => <PlainScreen title="Woo-hoo!" />;
