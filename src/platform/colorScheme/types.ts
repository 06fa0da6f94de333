/**
 * Returns the colour scheme of the operating system, or undefined if it has none. Re-renders the
 * component when the colour scheme changes.
 */
export type UseSystemScheme = () => 'light' | 'dark' | undefined;
