import { type ComponentType, lazy } from 'react';
import { inSandbox } from '@/platform/build';

const address = new URLSearchParams(location.search);

/** Every component of the kit in all its states, at `?gallery`. Never in a guest's app. */
export const Gallery: ComponentType | null =
  inSandbox && address.has('gallery')
    ? lazy(() => (address.get('gallery') ? import('./Page') : import('./Frame')))
    : null;
