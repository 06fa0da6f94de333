import type { ComponentType } from 'react';

/** There is no gallery on phones. The web build uses `index.web.ts` instead of this file. */
export const Gallery: ComponentType | null = null;
