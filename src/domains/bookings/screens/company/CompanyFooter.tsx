import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { columnInset } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** Links to the website, where the guest can add and remove companions. */
export function CompanyFooter() {
  const text = useText();
  const { colors, space } = useTheme();
  const { width, insets } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const { logEvent } = useMetrics();
  const openAccount = () => {
    logEvent('TravelCompanionAddOrRemove');
    links.open(text('app.website.mytovema'));
  };
  return (
    <View
      style={{
        paddingHorizontal: columnInset(width, isTablet),
        paddingTop: space.l,
        paddingBottom: insets.bottom + space.l,
        backgroundColor: colors.white,
      }}
    >
      <Text type="title" size="l" bold role="heading" style={{ marginBottom: space.s }}>
        {text('app.reservation.companions.add.title')}
      </Text>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 }}>
        <Text color="dark">{text('app.reservation.companions.add.part1')}</Text>
        <TovemaPressable
          role="link"
          hitSlop={12}
          onPress={openAccount}
          style={{ flexDirection: 'row', alignItems: 'center', gap: space.s }}
        >
          <Text color="tertiary" bold>
            {text('app.reservation.companions.add.part2')}
          </Text>
          <CustomIcon name="exit-app" size="s" color="tertiary" />
        </TovemaPressable>
      </View>
    </View>
  );
}
