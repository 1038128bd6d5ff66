import { PlainScreen } from '@/navigation/PlainScreen';

export const CampgroundFormStack = () => <PlainScreen title="Add a Campground" />;
