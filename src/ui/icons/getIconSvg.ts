import paths from '@/assets/iconPaths.json';

/**
 * Returns the SVG paths of an icon on a grid of 1024 by 1024 units, for drawing on a canvas. Import
 * this module only in lazy-loaded modules, because it contains all icons.
 */
export const getIconSvg = (name: string): string[] | undefined =>
  name in paths ? [paths[name as keyof typeof paths]] : undefined;
