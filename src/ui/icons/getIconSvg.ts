import paths from '@/assets/iconPaths.json';

/**
 * The paths of a glyph on its grid of 1024 units, for code that draws on a canvas. Only screens
 * that are fetched when they open may import this: it holds every glyph.
 */
export const getIconSvg = (name: string): string[] | undefined =>
  name in paths ? [paths[name as keyof typeof paths]] : undefined;
