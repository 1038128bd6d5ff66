import { PlainScreen } from '@/navigation/PlainScreen';

export const EditCampgroundStack = () => <PlainScreen title="Edit Campground" />;
