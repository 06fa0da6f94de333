import { type ComponentType, lazy } from 'react';
import { inSandbox } from '@/platform/build';

/** Every component of the kit in all its states, at `?gallery`. Never in a guest's app. */
export const Gallery: ComponentType | null =
  inSandbox && new URLSearchParams(location.search).has('gallery')
    ? lazy(() => import('./Gallery'))
    : null;
