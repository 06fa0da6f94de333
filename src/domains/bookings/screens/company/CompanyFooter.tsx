import { View } from 'react-native';
import { useMetrics } from '@/app/analytics/metrics';
import { TovemaPressable } from '@/app/components/buttons/TovemaPressable';
import { CustomIcon } from '@/app/components/icons/CustomIcon';
import { useScreenSize } from '@/app/components/screen/useScreenSize';
import { Text } from '@/app/components/text/Text';
import { columnInset } from '@/app/components/theme/scales';
import { useTheme } from '@/app/components/theme/ThemeProvider';
import { useDeviceInfo } from '@/app/core/useDeviceInfo';
import { useText } from '@/app/i18n/texts';
import { links } from '@/platform/links';

/** Says where companions are added and removed. */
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
