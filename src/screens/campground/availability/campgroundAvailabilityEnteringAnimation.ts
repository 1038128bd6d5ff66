import { Easing, FadeIn } from 'react-native-reanimated';

export const campgroundAvailabilityEnteringAnimation = FadeIn.duration(500).easing(Easing.ease);
