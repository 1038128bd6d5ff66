import { Asset } from 'expo-asset';
import { type FontName, fontFiles } from './fontFiles';

/** Those of the tab bar, which every start shows. */
const firstFonts: FontName[] = ['quarvel-icons', 'Montserrat-Medium', 'Montserrat-Bold'];

/** Tells the browser of the app's fonts: it fetches the others when a text first needs them. Phones have all built in. */
export function installFonts(): void {
  for (const [name, file] of Object.entries(fontFiles)) {
    // A text stays invisible until its font is there: an icon would show as an empty box.
    document.fonts.add(new FontFace(name, `url(${Asset.fromModule(file).uri})`, { display: 'block' }));
  }
  for (const name of firstFonts) document.fonts.load(`16px ${name}`).catch(() => undefined);
}

/** Fetches those that no text has needed yet. */
export async function loadAllFonts(): Promise<void> {
  await Promise.all(Array.from(document.fonts, (font) => font.load()));
}

/** The file's bytes in Base64, for pages in a frame of their own: they may not load the app's files. */
export async function readFont(name: FontName): Promise<string> {
  const response = await fetch(Asset.fromModule(fontFiles[name]).uri);
  const bytes = new Uint8Array(await response.arrayBuffer());
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}
