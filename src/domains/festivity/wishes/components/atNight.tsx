import type { ComponentType } from 'react';
import { ThemeProvider } from '@/ui/theme/ThemeProvider';

/** Renders a component with the dark theme, because the images show the wishing tree at night. */
export const atNight =
  <Props extends object>(Part: ComponentType<Props>) =>
  (props: Props) => (
    <ThemeProvider themeOverride="dark">
      <Part {...props} />
    </ThemeProvider>
  );
