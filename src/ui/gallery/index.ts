import type { ComponentType } from 'react';

/** The gallery is a page of the web build. */
export const Gallery: ComponentType | null = null;
