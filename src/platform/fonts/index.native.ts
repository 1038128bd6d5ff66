import { MainBundlePath, readFile, readFileAssets } from '@dr.pogodin/react-native-fs';
import { isIos } from '@/utils/platform';
import type { FontName } from './fontFiles';

export const installFonts = () => {};
export const loadAllFonts = async () => {};

/** The file's bytes in Base64, for pages in a web view: they can't see the fonts of the app. */
export const readFont = (name: FontName): Promise<string> =>
  isIos ? readFile(`${MainBundlePath}/${name}.ttf`, 'base64') : readFileAssets(`fonts/${name}.ttf`, 'base64');
