import { View } from 'react-native';
import { CustomIcon } from '@/app/components/icons/CustomIcon';
import { useTheme } from '@/app/components/theme/ThemeProvider';

/** The key's round button. `inline` draws it inside a screen or the landscape bar. */
export function KeyTab({ size = 60 }: { focused: boolean; inline?: boolean; size?: number }) {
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
