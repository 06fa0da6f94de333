import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { View } from 'react-native';
import { type MessageId, useText } from '@/i18n/texts';
import { Button } from './buttons/Button';
import type { IllustrationName } from './illustrations/allIllustrations';
import { Illustration } from './illustrations/Illustration';
import { useScreenSize } from './screen/useScreenSize';
import { Text } from './text/Text';
import { SCREEN_CONTAINER_MAX_WIDTH } from './theme/scales';
import { useTheme } from './theme/ThemeProvider';

interface Props {
  title?: MessageId;
  text?: MessageId;
  illustration?: IllustrationName;
  /**
   * Shows a close button. A full screen needs one. A tab doesn't, because its tab bar stays
   * visible.
   */
  closes?: boolean;
  button?: { label: MessageId; onPress: () => void };
}

/** Shows an illustration with a text, for a screen that has no other content. */
export function EmptyScreen({
  title,
  text,
  illustration = 'enjoy',
  closes = false,
  button,
}: Props) {
  const message = useText();
  const { colors, space } = useTheme();
  const { insets, height } = useScreenSize();
  const navigation = useContext(NavigationContext);
  const way = closes
    ? { label: 'app.general.close' as const, onPress: () => navigation?.goBack() }
    : button;

  return (
    <View
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        paddingTop: insets.top + space.xl,
        paddingHorizontal: space.xl,
        paddingBottom: insets.bottom + space.xl,
        gap: space.xl,
        backgroundColor: colors.canvas,
      }}
    >
      <View style={{ width: '100%', maxWidth: SCREEN_CONTAINER_MAX_WIDTH, height: 0.38 * height }}>
        <Illustration illustration={illustration} />
      </View>
      {title && (
        <Text type="title" size="xl" bold center useParser role="heading">
          {message(title)}
        </Text>
      )}
      {text && (
        <Text color="dark" center>
          {message(text)}
        </Text>
      )}
      {way && (
        <Button onPress={way.onPress} style={{ paddingHorizontal: space.xl }}>
          <Button.Text>{message(way.label)}</Button.Text>
        </Button>
      )}
    </View>
  );
}
