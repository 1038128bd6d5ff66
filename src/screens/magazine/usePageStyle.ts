import { useEffect, useState } from 'react';
import { styles as textStyles } from '@/components/text';
import { colors, readableColumn, standardsParser } from '@/components/theme';
import { readFont } from '@/platform/fonts';

const fonts = [
  ['text', 400, 'Montserrat-Medium'],
  ['text', 700, 'Montserrat-Bold'],
  ['heading', 400, 'CooperLtBT-Bold'],
] as const;

async function loadFontFaces() {
  const faces = fonts.map(async ([family, weight, name]) => {
    const source = `url(data:font/ttf;base64,${await readFont(name)})`;
    return `@font-face { font-family: ${family}; font-weight: ${weight}; src: ${source}; }`;
  });
  return (await Promise.all(faces)).join('\n');
}

let fontFaces: Promise<string> | undefined;

const { body, headerSmall, title, titleSmall } = textStyles;
const size = ({ fontSize, lineHeight }: typeof body) => `${fontSize}px/${lineHeight}px`;

const getRules = () => `
body {
  box-sizing: border-box;
  max-width: ${readableColumn.maxWidth}px;
  margin: 0 auto;
  padding: ${standardsParser('mediumLarge')}px;
  font: ${size(body)} text, sans-serif;
  color: ${colors.baseBrown};
  overflow-wrap: break-word;
}
h1, h2, h3, h4, h5, h6 { margin: 1.5em 0 0.5em; font: ${size(titleSmall)} heading, serif; }
h1 { font-size: ${headerSmall.fontSize}px; line-height: ${headerSmall.lineHeight}px; }
h2 { font-size: ${title.fontSize}px; line-height: ${title.lineHeight}px; }
body > :first-child { margin-top: 0; }
a { color: ${colors.interactionPrimary}; }
img, table { max-width: 100%; height: auto; }
`;

/** The app's look for a page of text; nothing until its fonts are read. */
export function usePageStyle() {
  const [faces, setFaces] = useState<string>();
  useEffect(() => {
    let isWanted = true;
    fontFaces ??= loadFontFaces().catch(() => {
      fontFaces = undefined;
      // The page then takes the device's fonts.
      return '';
    });
    fontFaces.then((loaded) => isWanted && setFaces(loaded));
    return () => {
      isWanted = false;
    };
  }, []);
  return faces === undefined ? undefined : faces + getRules();
}
