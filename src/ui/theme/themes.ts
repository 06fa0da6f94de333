import type { BrandCode } from '@/core/brand';
import { palettes } from './palettes';
import { fontSizes, spaceDefaults } from './scales';

type PaletteKey = keyof (typeof palettes)['TVK - Light'];
export type Palette = Record<PaletteKey, string> & { primaryButtonText?: string };
export type ColorKey = keyof Palette;

const shared = { fontSizes, space: spaceDefaults };

const brands = {
  TVK: {
    ...shared,
    type: 'TVK' as BrandCode,
    fonts: {
      headingBold: 'TVK-Heading-Bold',
      headingBoldWeight: 'normal',
      headingRegular: 'TVK-Heading-Regular',
      bodyBold: 'Arial',
      bodyBoldWeight: 'bold',
      bodyRegular: 'Arial',
    },
    infoBoxBorderStyle: 'dashed',
    mainBackground: 'tovemamainbackground',
  },
  ORX: {
    ...shared,
    type: 'ORX' as BrandCode,
    fonts: {
      headingBold: 'ORX-Heading-Medium',
      headingBoldWeight: 'normal',
      headingRegular: 'ORX-Heading-Regular',
      bodyBold: 'ORX-Body-Medium',
      bodyBoldWeight: 'normal',
      bodyRegular: 'ORX-Body-Regular',
    },
    infoBoxBorderStyle: 'solid',
    mainBackground: 'orlimontmainbackground',
  },
} as const;

export type ThemeName = keyof typeof palettes | 'TVK - Dark Christmas';

export interface Theme {
  type: BrandCode;
  name: ThemeName;
  fonts: Record<keyof (typeof brands)['TVK']['fonts'], string>;
  colors: Palette;
  infoBoxBorderStyle: 'dashed' | 'solid';
  fontSizes: typeof fontSizes;
  space: typeof spaceDefaults;
  mainBackground: string;
}

const theme = (type: BrandCode, name: keyof typeof palettes): Theme => ({
  ...brands[type],
  name,
  colors: palettes[name],
});

const dark = theme('TVK', 'TVK - Dark');

export const themes: Record<ThemeName, Theme> = {
  'TVK - Light': theme('TVK', 'TVK - Light'),
  'TVK - Dark': dark,
  'TVK - Dark Christmas': {
    ...dark,
    name: 'TVK - Dark Christmas',
    colors: {
      ...dark.colors,
      tertiary: '#D12834',
      primaryButtonText: '#fff',
      white: '#293D48',
      canvas: '#0B222E',
      bottomBar: '#051118',
    },
  },
  'ORX - Light': theme('ORX', 'ORX - Light'),
  'ORX - Dark': theme('ORX', 'ORX - Dark'),
};

/**
 * Returns the colour of links and their icons. In the dark Christmas theme, `tertiary` is too dark
 * for them and `black` is a light colour.
 */
export const linkColor = ({ name, colors }: Theme) =>
  name === 'TVK - Dark Christmas' ? colors.black : colors.tertiary;

/**
 * Returns the theme for a brand and an appearance. Only Tovema has a Christmas theme, and only in
 * dark mode.
 */
export function chooseTheme(brand: BrandCode, isDark: boolean, christmas: boolean): Theme {
  if (isDark && christmas && brand === 'TVK') return themes['TVK - Dark Christmas'];
  return themes[`${brand} - ${isDark ? 'Dark' : 'Light'}` as const];
}
