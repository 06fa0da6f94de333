import { CalmPage } from '@/app/components/CalmPage';
import { Text } from '@/app/components/text/Text';
import { useTheme } from '@/app/components/theme/ThemeProvider';

export const MyMasonryList = () => <CalmPage closes />;
export const CoordinateViewMap = () => <CalmPage closes />;
export const Compass = () => <CalmPage closes />;

/** For whoever builds or tests the app: its words are English in every language. */
export function DebugMenu() {
  const { space } = useTheme();
  return (
    <Text style={{ margin: space.l }}>
      {`You found the secret debug menu! Well done!\nWe use these buttons and data for debugging purposes. There's probably nothing here for you to see, so you'd probably want to close this sheet. Don't worry, the app contains a lot of exciting content. Enjoy your stay!`}
    </Text>
  );
}
