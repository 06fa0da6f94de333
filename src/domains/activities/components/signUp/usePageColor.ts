import { labelColorOn } from '@/ui/buttons/Button';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** Of words on the coloured page. */
export const usePageColor = () => labelColorOn('tertiary', useTheme().colors);
