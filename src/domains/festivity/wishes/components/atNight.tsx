import type { ComponentType } from 'react';
import { ThemeProvider } from '@/ui/theme/ThemeProvider';

/** The tree is lit in the dark, whatever the rest of the app shows. */
export const atNight =
  <Props extends object>(Part: ComponentType<Props>) =>
  (props: Props) => (
    <ThemeProvider themeOverride="dark">
      <Part {...props} />
    </ThemeProvider>
  );
