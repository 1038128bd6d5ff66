/** The browser shows no splash screen: the app's own loading screen comes first. */
export const splash = {
  async hide(): Promise<void> {},
};
