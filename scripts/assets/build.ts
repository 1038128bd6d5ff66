import { mkdirSync } from 'node:fs';
import { buildAnimations } from './animations/buildAnimations';
import { buildStateFont } from './fonts/buildStateFont';
import { buildTextFonts } from './fonts/buildTextFonts';
import { buildIconFont } from './icons/buildIconFont';
import { buildPictures } from './pictures/buildPictures';

async function build() {
  mkdirSync('assets/fonts', { recursive: true });
  mkdirSync('assets/animations', { recursive: true });
  await buildTextFonts('assets/fonts');
  buildIconFont('assets/fonts');
  buildStateFont('assets/fonts');
  buildAnimations('assets/animations');
  // The pictures come last, since their words are set in the fonts above.
  await buildPictures();
}

build();
