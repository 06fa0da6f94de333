import { useEffect, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { getAppMediaUrl } from '@/core/appMedia';
import { useCulture } from '@/i18n/CultureProvider';
import { useText } from '@/i18n/texts';
import { LoopingVideo } from '@/platform/video';
import { Button } from '@/ui/buttons/Button';
import { CircleList } from '@/ui/content/CircleList';
import { Illustration } from '@/ui/illustrations/Illustration';
import { Column } from '@/ui/screen/Column';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { checksInByLocation } from '../../arrival/geofence';
import { useCurrentPermissions } from '../../data/currentPermissions';
import { usePermissions } from '../../data/permissions';

/** Explains how to allow the use of the location, with a button that requests the permission. */
export function LocationPermissionsSheet() {
  const text = useText();
  const { colors, space } = useTheme();
  const { closeBottomSheet } = useBottomSheet();
  const { requestLocationPermissions } = usePermissions();
  const { currentPermission, requiredPermission } = useCurrentPermissions();
  const level = checksInByLocation && requiredPermission !== 'whenInUse' ? 'always' : 'whenInUse';

  // Closes the bottom sheet when the location permission has changed, because the guest no longer
  // needs the instructions.
  const known = useRef(currentPermission);
  useEffect(() => {
    if (known.current && known.current !== currentPermission) closeBottomSheet();
    known.current = currentPermission;
  }, [currentPermission, closeBottomSheet]);

  return (
    <Column style={{ gap: space.l, paddingHorizontal: space.l, paddingTop: space.l }}>
      {checksInByLocation && (
        <Text color="dark">{text('app.permissions.location.whileClosed')}</Text>
      )}
      <HowTo level={level} />
      <Text type="title" size="xl" bold role="heading">
        {text('app.profile.locationServices.bottomsheet.how')}
      </Text>
      <CircleList
        useParser
        customHeight={50}
        items={[
          { title: text('app.profile.locationServices.bottomsheet.step1') },
          { title: text('app.profile.locationServices.bottomsheet.step2') },
          {
            title: text(
              level === 'always'
                ? 'app.profile.locationServices.bottomsheet.step3.always'
                : 'app.profile.locationServices.bottomsheet.step3.whenInUse',
            ),
          },
        ]}
      />
      <View style={{ gap: space.s }}>
        <Button
          testID="ask-for-location"
          onPress={() => requestLocationPermissions(checksInByLocation ? 'always' : 'whenInUse')}
        >
          <Button.Text>{text('app.profile.locationServices.bottomsheet.toSettings')}</Button.Text>
        </Button>
        <Button type="transparent" onPress={closeBottomSheet}>
          <Button.Text style={{ color: colors.tertiary }}>{text('app.general.cancel')}</Button.Text>
        </Button>
      </View>
    </Column>
  );
}

function HowTo({ level }: { level: 'whenInUse' | 'always' }) {
  const { width } = useScreenSize();
  const { languageCode } = useCulture();
  const [isMissing, setMissing] = useState(false);
  const platform = Platform.OS === 'android' ? 'android' : 'ios';
  const file = `${platform}-${languageCode}-${level}`;
  const side = Math.min(300, 0.6 * width);
  return (
    <View style={{ width: side, height: side, alignSelf: 'center' }}>
      {isMissing ? (
        <Illustration illustration="location" />
      ) : (
        <LoopingVideo
          key={file}
          url={getAppMediaUrl(`locationPermissionVideos/${file}`)}
          onError={() => setMissing(true)}
        />
      )}
    </View>
  );
}
