import { PlainScreen } from '@/navigation/PlainScreen';

export const CampgroundNameAndLocation = () => <PlainScreen title="Name & Location" />;
