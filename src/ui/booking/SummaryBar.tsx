import { View } from 'react-native';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { TovemaPressable } from '../buttons/TovemaPressable';
import { CustomIcon, type IconName } from '../icons/CustomIcon';
import { useScreenSize } from '../screen/useScreenSize';
import { CheckmarkBadge } from '../selection/FormCheckBox';
import { Text } from '../text/Text';
import { columnInset } from '../theme/scales';
import { useTheme } from '../theme/ThemeProvider';

interface Props {
  tabs: { step: string; icon: IconName; label: string; isDone: boolean; isDisabled: boolean }[];
  onPress: (step: string) => void;
}

/**
 * Shows what the guest has entered in each step of a reservation form. Pressing an item opens its
 * step.
 */
export function SummaryBar({ tabs, onPress }: Props) {
  const { colors, space } = useTheme();
  const { width } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  return (
    <View
      style={{
        flexDirection: 'row',
        gap: space.m,
        height: 70,
        paddingHorizontal: Math.max(space.m, columnInset(width, isTablet) - space.s),
        zIndex: 1,
        backgroundColor: colors.white,
        boxShadow: `0px 2px 6px ${colors.shade}`,
      }}
    >
      {tabs.map(({ step, icon, label, isDone, isDisabled }) => (
        <TovemaPressable
          key={icon}
          disabled={isDisabled}
          onPress={() => onPress(step)}
          style={{
            flex: 1,
            alignItems: 'center',
            justifyContent: 'center',
            gap: space.s - 2,
            opacity: isDisabled ? 0.4 : 1,
          }}
        >
          <View>
            <CustomIcon name={icon} size="l" color="gray" />
            {isDone && (
              <CheckmarkBadge size="s" style={{ position: 'absolute', top: -4, right: -4 }} />
            )}
          </View>
          <Text size="s" color="gray" numberOfLines={1} style={{ letterSpacing: 0.2 }}>
            {label}
          </Text>
        </TovemaPressable>
      ))}
    </View>
  );
}
