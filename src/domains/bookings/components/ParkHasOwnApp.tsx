import { format, useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useHasOwnApp } from '../data/ownApp';

/** Links to the park's own app. Renders nothing for a park that uses this app. */
export function ParkHasOwnApp({ parkCode }: { parkCode?: string | null }) {
  const { colors, space } = useTheme();
  const text = useText();
  const { hasOwnApp, dynamicLink, appName = '' } = useHasOwnApp(parkCode);
  if (!hasOwnApp) return null;
  return (
    <>
      <Text type="title" size="l" bold role="heading">
        {text('app.parkHasOwnApp.component.title')}
      </Text>
      <Text color="dark" style={{ lineHeight: 26, marginTop: space.m, marginBottom: space.l }}>
        {text('app.parkHasOwnApp.component.text')}
      </Text>
      <Button
        role="link"
        onPress={() => dynamicLink && links.open(dynamicLink)}
        style={{ backgroundColor: colors.secondary }}
      >
        <Button.Icon name="exit-app" color="white" />
        <Button.Text color="white">
          {format(text('app.parkHasOwnApp.component.downloadCTA'), appName)}
        </Button.Text>
      </Button>
    </>
  );
}
