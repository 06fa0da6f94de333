import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { Button } from '@/ui/buttons/Button';
import { Column } from '@/ui/screen/Column';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

const Title = ({ children }: { children: string }) => (
  <Text type="title" size="xl" bold center role="heading" style={{ marginBottom: 4 }}>
    {children}
  </Text>
);

interface ExplainerProps {
  /**
   * True if the guest can blow into the microphone. Otherwise the text asks the guest to tap the
   * cake.
   */
  hasMicrophone: boolean;
  /**
   * Called with the horizontal position at which the last line of the text ends, because an arrow
   * starts there.
   */
  onLineEnd: (x: number) => void;
}

export function Explainer({ hasMicrophone, onLineEnd }: ExplainerProps) {
  const text = useText();
  return (
    <View style={{ alignItems: 'center' }}>
      <Title>{text('app.festivities.birthday.cake.explainer.title')}</Title>
      <Text color="dark" center useParser>
        {text(
          hasMicrophone
            ? 'app.festivities.birthday.cake.explainer.textLineOne'
            : 'app.festivities.birthday.cake.explainer.textLineOneAlt',
        )}
      </Text>
      <Text
        color="dark"
        center
        useParser
        onLayout={({ nativeEvent: { layout } }) => onLineEnd(layout.x + layout.width)}
      >
        {text('app.festivities.birthday.cake.explainer.textLineTwo')}
      </Text>
    </View>
  );
}

export function Success({ onPress }: { onPress: () => void }) {
  const text = useText();
  const { space } = useTheme();
  return (
    <Column style={{ paddingHorizontal: space.l }}>
      <View style={{ paddingHorizontal: space.m }}>
        <Title>{text('app.festivities.birthday.cake.success.title')}</Title>
        <Text color="dark" center useParser style={{ marginBottom: space.xxl }}>
          {text('app.festivities.birthday.cake.success.text')}
        </Text>
      </View>
      <Button onPress={onPress}>
        <Button.Text>{text('app.festivities.birthday.cake.success.cta')}</Button.Text>
      </Button>
    </Column>
  );
}
