import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** The same code on phones and in the browser. */
export const clipboard = {
  async setText(text: string): Promise<void> {
    if (!(await setStringAsync(text))) throw new Error('The text could not be copied');
  },
  getText: (): Promise<string> => getStringAsync(),
};
