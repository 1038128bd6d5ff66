import { PlainScreen } from '@/navigation/PlainScreen';

export const CampgroundForm = () => <PlainScreen title="Add a Campground" />;
