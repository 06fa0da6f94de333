import { Image, type ImageProps } from 'expo-image';
import { createContext, type ReactNode, useMemo } from 'react';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { useBrand } from '../theme/ThemeProvider';
import { allIllustrations, type IllustrationName, type Illustrations } from './allIllustrations';

function useIllustrations() {
  const { brandSelect } = useBrand();
  const mode = useSelectedAppearanceMode() === 'dark' ? 'dark' : 'light';
  return brandSelect(allIllustrations)[mode];
}

interface Props {
  illustration: IllustrationName;
  style?: ImageProps['style'];
}

/** Shows an illustration in the available space. Screen readers ignore it. */
export function Illustration({ illustration, style }: Props) {
  const illustrations = useIllustrations();
  return (
    <Image
      source={illustrations[illustration]}
      accessibilityLabel=""
      contentFit="contain"
      style={[{ flex: 1 }, style]}
    />
  );
}

/** Illustrations for the current brand and appearance. */
export const IllustrationsContext = createContext<{ illustrations?: Illustrations }>({});

export function IllustrationsProvider({ children }: { children: ReactNode }) {
  const illustrations = useIllustrations();
  const value = useMemo(() => ({ illustrations }), [illustrations]);
  return <IllustrationsContext.Provider value={value}>{children}</IllustrationsContext.Provider>;
}
