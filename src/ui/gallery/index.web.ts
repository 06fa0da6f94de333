import { type ComponentType, lazy } from 'react';
import { inSandbox } from '@/platform/build';

/** Gallery of the component library, at `?gallery`. It is only available with the sandbox. */
export const Gallery: ComponentType | null =
  inSandbox && new URLSearchParams(location.search).has('gallery')
    ? lazy(() => import('./Gallery'))
    : null;
