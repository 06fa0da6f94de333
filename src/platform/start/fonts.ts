import arial from '@/assets/fonts/Arial.ttf';
import arialBold from '@/assets/fonts/Arial-Bold.ttf';
import handwriting from '@/assets/fonts/Handwriting.ttf';
import icomoon from '@/assets/fonts/icomoon.ttf';
import orxBodyMedium from '@/assets/fonts/ORX-Body-Medium.otf';
import orxBodyRegular from '@/assets/fonts/ORX-Body-Regular.otf';
import orxHeadingMedium from '@/assets/fonts/ORX-Heading-Medium.ttf';
import orxHeadingRegular from '@/assets/fonts/ORX-Heading-Regular.ttf';
import tvkHeadingBold from '@/assets/fonts/TVK-Heading-Bold.ttf';
import tvkHeadingRegular from '@/assets/fonts/TVK-Heading-Regular.ttf';

const faces: [family: string, address: string, weight?: 'bold'][] = [
  ['icomoon', icomoon],
  ['Handwriting', handwriting],
  ['Arial', arial],
  ['Arial', arialBold, 'bold'],
  ['TVK-Heading-Bold', tvkHeadingBold],
  ['TVK-Heading-Regular', tvkHeadingRegular],
  ['ORX-Body-Medium', orxBodyMedium],
  ['ORX-Body-Regular', orxBodyRegular],
  ['ORX-Heading-Medium', orxHeadingMedium],
  ['ORX-Heading-Regular', orxHeadingRegular],
];

/** Registers the fonts. The browser loads each file only when a text uses it. */
export function addFonts() {
  const style = document.createElement('style');
  // "swap" shows a text in another font until its own font is loaded. "block" hides icons until
  // then, because no other font contains them.
  style.textContent = faces
    .map(
      ([family, address, weight = 'normal']) =>
        `@font-face{font-family:"${family}";src:url("${address}");font-weight:${weight};` +
        `font-display:${family === 'icomoon' ? 'block' : 'swap'}}`,
    )
    .join('');
  document.head.append(style);
}
