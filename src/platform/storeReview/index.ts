/** There is no app store behind a web page. */
export const storeReview = {
  isAvailable: async (): Promise<boolean> => false,
  async request(): Promise<void> {
    throw new Error('Store reviews are not available in the browser');
  },
};
