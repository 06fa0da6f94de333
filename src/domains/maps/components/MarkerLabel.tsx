import { Text as PlatformText, type TextStyle, View } from 'react-native';
import { useTheme } from '@/app/components/theme/ThemeProvider';

export const LABEL_WIDTH = 90;

/** Dark words that stay legible on every map. One shadow alone would be too faint. */
export function MarkerLabel({ text }: { text: string }) {
  const { fonts } = useTheme();
  const look: TextStyle = {
    maxWidth: LABEL_WIDTH,
    fontFamily: fonts.bodyBold,
    fontWeight: fonts.bodyBoldWeight as TextStyle['fontWeight'],
    fontSize: 12,
    lineHeight: 14,
    color: '#000',
    textShadowColor: '#fff',
    textShadowRadius: 2,
  };
  return (
    <View>
      {[1, 2, 3].map(layer => (
        <PlatformText
          key={layer}
          aria-hidden={layer > 1}
          allowFontScaling={false}
          style={[look, layer > 1 && { position: 'absolute', top: 0, left: 0 }]}
        >
          {text}
        </PlatformText>
      ))}
    </View>
  );
}
