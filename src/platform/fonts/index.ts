import { loadAsync } from 'expo-font';
import { fontFiles } from './fontFiles';

/** The browser fetches the fonts; phones have them built in. */
export const loadFonts = () => loadAsync(fontFiles);
