import { Asset } from 'expo-asset';
import { fontFiles } from '@/platform/fonts/fontFiles';

/** Fonts that the hosted styles bring to phones, and which of the app's own stands in for each here. */
const styleFonts: Record<string, keyof typeof fontFiles> = {
  'Dosis Medium': 'Montserrat-SemiBold',
  'Open Sans SemiBold': 'Montserrat-SemiBold',
  'Montserrat Medium': 'Montserrat-Medium',
  'Montserrat SemiBold': 'Montserrat-SemiBold',
  'Montserrat Bold': 'Montserrat-Bold',
  'Montserrat Medium Italic': 'Montserrat-MediumItalic',
};

let loading: Promise<unknown> | undefined;

/** The engine draws text with the fonts of the page, so they must be there before the first label. */
export function loadStyleFonts() {
  loading ??= Promise.all(
    Object.entries(styleFonts).map(async ([name, file]) => {
      // For any weight: the engine reads one from the name, and the browser would embolden the letters again.
      const face = new FontFace(name, `url(${Asset.fromModule(fontFiles[file]).uri})`, { weight: '100 900' });
      document.fonts.add(await face.load());
    }),
  ).catch(() => undefined);
  return loading;
}
