/** The system's colour scheme; nothing when it has none. A change draws the reader again. */
export type UseSystemScheme = () => 'light' | 'dark' | undefined;
