import { isAvailableAsync, requestReview } from 'expo-store-review';

export const storeReview = {
  isAvailable: (): Promise<boolean> => isAvailableAsync(),
  request: (): Promise<void> => requestReview(),
};
