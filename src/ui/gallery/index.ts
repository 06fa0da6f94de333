import type { ComponentType } from 'react';

/** The gallery exists only in the web build. */
export const Gallery: ComponentType | null = null;
