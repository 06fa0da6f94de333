import type { SystemBars as Component } from './types';

/** A browser's bars are its own. */
export const SystemBars: Component = () => null;
