/**
 * Returns the system’s colour scheme, or undefined if the system has none. The component re-renders
 * when it changes.
 */
export type UseSystemScheme = () => 'light' | 'dark' | undefined;
