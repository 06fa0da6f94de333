import type { ComponentType } from 'react';

/**
 * Gallery of the component library. It exists only in the web build, which uses `index.web.ts`
 * instead of this file.
 */
export const Gallery: ComponentType | null = null;
