import { Platform } from 'react-native';
import { useAppStoreLink } from '@/core/appVersion';
import { useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { Button } from '@/ui/buttons/Button';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { BlockingScreen } from './BlockingScreen';

/** Blocks a version of the app that is no longer supported, and links to the store. */
export function AppDeprecated() {
  const text = useText();
  const { colors } = useTheme();
  const storeLink = useAppStoreLink();

  return (
    <BlockingScreen
      name="AppDeprecated"
      title={text('app.deprecated.title')}
      description={text('app.deprecated.description')}
      textShare={0.4}
      button={
        <Button onPress={() => links.open(storeLink)} style={{ backgroundColor: colors.secondary }}>
          <Button.Icon name="exit-app" size="s" color="white" />
          <Button.Text color="white">
            {text(Platform.OS === 'android' ? 'app.deprecated.android' : 'app.deprecated.ios')}
          </Button.Text>
        </Button>
      }
    />
  );
}
