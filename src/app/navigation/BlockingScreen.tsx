import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback } from 'react';
import { ScrollView, View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import orxFeedback from '@/assets/images/orx/orx-feedback.jpg';
import pimmoOops from '@/assets/images/pimmo-oops.gif';
import { navigateAsync } from '@/core/navigation';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { KeyTab, useKeyStatus } from '@/domains/key';
import { useText } from '@/i18n/texts';
import { onBackButton } from '@/platform/backButton';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { columnInset } from '@/ui/theme/scales';
import { useBrand, useTheme } from '@/ui/theme/ThemeProvider';

interface Props {
  name: 'AppBlocked' | 'AppDeprecated';
  /** Title with one or two lines. Only the first line is bold. */
  title: string;
  description: string;
  /**
   * `flexGrow` of the text, which gives it a share of the free height. The image has a `flexGrow`
   * of 1.
   */
  textShare: number;
  children?: ReactNode;
  button?: ReactNode;
}

const WIDEST_PHONE = 500;

/** Shows a screen that blocks the app. The guest can still use the digital key. */
export function BlockingScreen({ name, title, description, textShare, children, button }: Props) {
  const text = useText();
  const { colors, space } = useTheme();
  const { brandSelect } = useBrand();
  const { logEvent } = useMetrics();
  const { width, height, insets } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const { keyShown } = useKeyStatus({});
  const isTall = height > 2 * width;
  // Limits the size of the key, because it would cover the image on a wide screen.
  const keySize = 0.3 * Math.min(width, WIDEST_PHONE);
  const side = Math.max(space.xl, columnInset(width, isTablet));
  const [firstLine, secondLine] = title.split('\n');

  useFocusEffect(
    useCallback(() => {
      logEvent(name);
      return onBackButton(() => true);
    }, [name, logEvent]),
  );

  return (
    <ScrollView
      style={{ backgroundColor: colors.white }}
      contentContainerStyle={{ minHeight: height, paddingBottom: insets.bottom }}
      alwaysBounceVertical={false}
    >
      <View
        style={{
          justifyContent: 'center',
          overflow: 'hidden',
          ...(isTall ? { height: width } : { flexGrow: 1, flexBasis: 0, minHeight: 0.3 * height }),
        }}
      >
        <TovemaImage
          localSource={brandSelect({ TVK: pimmoOops, ORX: orxFeedback })}
          style={{ width, height: width }}
        />
      </View>
      {keyShown && (
        <TovemaPressable
          onPress={() => void navigateAsync('KeyScreenPage', { showClose: true })}
          aria-label={text('app.blocked.keyAvailable')}
          style={{ alignSelf: 'center', marginTop: -(keySize / 2 + space.xl) }}
        >
          <KeyTab focused inline size={keySize} />
        </TovemaPressable>
      )}
      <View
        style={{
          flexGrow: isTall ? 1 : textShare,
          paddingVertical: space.xl,
          paddingHorizontal: side,
          ...(keyShown && { paddingTop: 0, marginTop: -32 }),
        }}
      >
        <Text type="title" size="xl" useParser role="heading">
          {secondLine ? `*${firstLine}*\n${secondLine}` : `*${firstLine}*`}
        </Text>
        <View style={{ marginTop: space.m, gap: space.s }}>
          <Text color="dark">{description}</Text>
          {children}
        </View>
      </View>
      {button && (
        <View style={{ paddingVertical: space.xl, paddingHorizontal: side }}>{button}</View>
      )}
    </ScrollView>
  );
}
