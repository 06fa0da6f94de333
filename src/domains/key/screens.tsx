import { View } from 'react-native';
import { CalmPage } from '@/app/components/CalmPage';
import { CustomIcon } from '@/app/components/icons/CustomIcon';
import { useTheme } from '@/app/components/theme/ThemeProvider';

export const KeyScreen = () => <CalmPage title="app.key.key.title" />;
export const KeyShareAccept = () => <CalmPage closes />;

/** The key's round button. `inline` draws it inside a screen or the landscape bar. */
export function KeyTab({ size = 64 }: { focused: boolean; inline?: boolean; size?: number }) {
  const { colors } = useTheme();
  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colors.secondary,
      }}
    >
      <CustomIcon name="key" size="xl" color="white" />
    </View>
  );
}

/** Signs the guest in at the lock provider, out of sight. */
export const SaltoLoginWebview = () => null;
