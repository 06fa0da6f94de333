import { type ComponentType, lazy } from 'react';
import { inSandbox } from '@/platform/build';

/**
 * Gallery of the component library. It opens if the URL contains `?gallery` and the app uses the
 * sandbox, which simulates the backend services.
 */
export const Gallery: ComponentType | null =
  inSandbox && new URLSearchParams(location.search).has('gallery')
    ? lazy(() => import('./Gallery'))
    : null;
