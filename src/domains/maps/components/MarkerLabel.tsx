import { Text as PlatformText, type TextStyle, View } from 'react-native';
import { useTheme } from '@/ui/theme/ThemeProvider';

export const LABEL_WIDTH = 90;

/**
 * Offsets of the four shadows that form the label's white outline. A text can have only one shadow,
 * so the label is rendered four times.
 */
const outline = [
  { width: 1, height: 1 },
  { width: -1, height: -1 },
  { width: 1, height: -1 },
  { width: -1, height: 1 },
];

/** Shows dark text with a white outline, which is legible on every map. */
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
    textShadowRadius: 1,
  };
  return (
    <View>
      {outline.map((textShadowOffset, layer) => (
        <PlatformText
          key={layer}
          allowFontScaling={false}
          style={[
            { ...look, textShadowOffset },
            layer > 0 && { position: 'absolute', top: 0, left: 0 },
          ]}
        >
          {text}
        </PlatformText>
      ))}
    </View>
  );
}
