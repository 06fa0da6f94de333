import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform, View } from 'react-native';
import { useText } from '@/i18n/texts';
import { Button } from '@/ui/buttons/Button';
import { CancelLink } from '@/ui/buttons/CancelLink';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { DotBadge } from '@/ui/icons/CustomIcon';
import { Illustration } from '@/ui/illustrations/Illustration';
import { PopupContent } from '@/ui/popup/PopupContent';
import { PopupProvider, usePopup } from '@/ui/popup/PopupProvider';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { BottomSheetProvider, useSheetOpener } from '@/ui/sheet/BottomSheetProvider';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useCurrentPermissions } from '../../data/currentPermissions';
import { usePermissions } from '../../data/permissions';
import { getUsage, type Usage } from '../../rules/locationPermission';
import { LocationPermissionsSheet } from './LocationPermissionsSheet';

/** Wraps the screen in its own providers, so that bottom sheets and popups appear above it. */
export const LocationServicesOverlayWrapper = () => (
  <PopupProvider>
    <BottomSheetProvider>
      <LocationServicesOverlay />
    </BottomSheetProvider>
  </PopupProvider>
);

/** Explains what the app can do with the current location permission. */
function LocationServicesOverlay() {
  const text = useText();
  const { colors, space } = useTheme();
  const { width } = useScreenSize();
  const navigation = useNavigation();
  const openBottomSheet = useSheetOpener();
  const { currentPermission, currentServicesEnabled, requiredPermission } = useCurrentPermissions();
  useServicesPopup(currentServicesEnabled);
  const { title, action, map, checkIn } = getUsage(currentPermission);
  const needsMore = requiredPermission === 'always' && currentPermission !== 'always';

  const openSheet = () =>
    openBottomSheet({
      title: text('app.profile.locationServices.bottomsheet.title'),
      component: LocationPermissionsSheet,
    });

  return (
    <ScreenContainer style={{ backgroundColor: colors.white }}>
      <StickyHeader
        title={text('app.profile.locationServices')}
        showClose
        navigation={navigation}
      />
      <ScreenScrollContainer topPadding={false} contentContainerStyle={{ gap: space.l }}>
        <View style={{ height: Math.min(width - 2 * space.l, 500) * (320 / 375) }}>
          <Illustration illustration="location" />
        </View>
        <Text size="l" bold role="heading" style={{ lineHeight: 26 }}>
          {text(title)}
        </Text>
        {requiredPermission === 'none' ? (
          <Text color="dark">{text('app.profile.locationServices.overlay.usage.none')}</Text>
        ) : (
          <UsageRow usage={map}>{text(usageRows[map].map)}</UsageRow>
        )}
        {requiredPermission === 'always' && (
          <UsageRow usage={checkIn}>{text(usageRows[checkIn].checkIn)}</UsageRow>
        )}
        {needsMore && (
          <Text bold>{text('app.profile.locationServices.overlay.usage.checkIn.benefit')}</Text>
        )}
        <Button testID="change-location" onPress={openSheet}>
          <Button.Text>{text(action)}</Button.Text>
        </Button>
        <CancelLink onPress={navigation.goBack} style={{ marginTop: 0 }} />
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}

const usageRows = {
  neutral: {
    bullet: { color: 'green' },
    map: 'app.profile.locationServices.overlay.usage.map.neutral',
    checkIn: 'app.profile.locationServices.overlay.usage.checkIn.neutral',
  },
  positive: {
    bullet: { color: 'green', icon: 'check-mark' },
    map: 'app.profile.locationServices.overlay.usage.map.positive',
    checkIn: 'app.profile.locationServices.overlay.usage.checkIn.positive',
  },
  negative: {
    bullet: { color: 'red', icon: 'cross' },
    map: 'app.profile.locationServices.overlay.usage.map.negative',
    checkIn: 'app.profile.locationServices.overlay.usage.checkIn.negative',
  },
} as const;

function UsageRow({ usage, children }: { usage: Usage; children: string }) {
  const { space } = useTheme();
  return (
    <View style={{ flexDirection: 'row', gap: space.m }}>
      <View style={{ width: 18, height: 20, alignItems: 'center', justifyContent: 'center' }}>
        <DotBadge {...usageRows[usage].bullet} />
      </View>
      <Text color="dark" style={{ flex: 1 }}>
        {children}
      </Text>
    </View>
  );
}

/**
 * Shows a popup while the phone's location services are off, because location permissions have no
 * effect then.
 */
function useServicesPopup(isEnabled: boolean) {
  const text = useText();
  const { goBack } = useNavigation();
  const isHere = useIsFocused();
  const { isOpen, openPopup, closePopup } = usePopup();
  const { requestEnableLocation } = usePermissions();

  useEffect(() => {
    if (!isHere || isEnabled !== isOpen) return;
    if (isEnabled) return closePopup();
    openPopup({
      key: 'accept-key-already-present',
      // A tap beside the popup must not close it, because it would open again immediately. The back
      // button closes the whole screen instead.
      disableBackdropClose: true,
      component: (
        <PopupContent
          symbol="attention"
          title={text('app.profile.locationServices.overlay.locationDisabled')}
          text={text('app.profile.locationServices.overlay.locationDisabledText')}
          ctaText={text(
            Platform.OS === 'android'
              ? 'app.profile.locationServices.overlay.locationDisabledCTAAndroid'
              : 'app.profile.locationServices.overlay.locationDisabledCTAIOS',
          )}
          onCTA={requestEnableLocation}
          showClose
          onClose={goBack}
        />
      ),
    });
  }, [isHere, isEnabled, isOpen, openPopup, closePopup, text, goBack, requestEnableLocation]);
}
