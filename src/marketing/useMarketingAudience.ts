/** Whether a marketing page is meant for this user in the given spot. As long as no page ships, none is. */
export const useMarketingAudience = (_screenType?: string): boolean => false;
