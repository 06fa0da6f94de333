import type { SystemBars as Component } from './types';

/** Browsers have no system bars that the app could style. */
export const SystemBars: Component = () => null;
