import { labelColorOn } from '@/app/components/buttons/Button';
import { useTheme } from '@/app/components/theme/ThemeProvider';

/** Of words on the coloured page. */
export const usePageColor = () => labelColorOn('tertiary', useTheme().colors);
