import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/app/analytics/metrics';
import { Button } from '@/app/components/buttons/Button';
import { LoadingFailed } from '@/app/components/content/LoadingFailed';
import { Loader } from '@/app/components/illustrations/Loader';
import { PopupContent } from '@/app/components/popup/PopupContent';
import { usePopup } from '@/app/components/popup/PopupProvider';
import { Column } from '@/app/components/screen/Column';
import { useScreenSize } from '@/app/components/screen/useScreenSize';
import { useBottomSheet } from '@/app/components/sheet/BottomSheetProvider';
import { useTheme } from '@/app/components/theme/ThemeProvider';
import { getSiteUrl } from '@/app/core/appMedia';
import { useText } from '@/app/i18n/texts';
import { useGetPark } from '@/app/records/park';
import { Pdf } from '@/platform/pdf';
import { useNavigateToAcco } from '../data/directions';
import { useNextTry } from '../data/nextTry';
import type { ParkMapProps } from '../sheets';

/** The drawn plan of a park, and under it the way there. */
export function ParkMap({ parkCode, bookingReference }: ParkMapProps) {
  const { colors, space } = useTheme();
  const { insets } = useScreenSize();
  const { logEvent, logScreenView, logCrash } = useMetrics();
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    logEvent('ViewMap');
    logScreenView('LegacyMap');
  }, [logEvent, logScreenView]);

  const tryAgain = () => setHasFailed(false);
  useNextTry(hasFailed, tryAgain);

  if (!parkCode) return null;
  const fail = () => {
    logCrash(new Error(`No plan of ${parkCode}`), 'pdf-error');
    setHasFailed(true);
  };
  const again = { refetch: async () => tryAgain(), isFetching: false };
  return (
    <View style={{ flex: 1, width: '100%' }}>
      <View style={{ flex: 1, justifyContent: 'center', backgroundColor: colors.canvas }}>
        {hasFailed ? (
          <LoadingFailed query={again} />
        ) : (
          <>
            <Loader style={{ alignSelf: 'center' }} />
            <Pdf
              url={getSiteUrl(`/-/media/Files/${parkCode}/${parkCode}_Plat.pdf`)}
              onFailed={fail}
            />
          </>
        )}
      </View>
      <Column
        style={{
          paddingTop: space.l,
          paddingHorizontal: space.l,
          paddingBottom: Math.max(insets.bottom, space.l),
        }}
      >
        <RouteButton parkCode={parkCode} bookingReference={bookingReference} />
      </Column>
    </View>
  );
}

function RouteButton({ parkCode, bookingReference }: ParkMapProps) {
  const text = useText();
  const { closeBottomSheet } = useBottomSheet();
  const { openPopup, closePopup } = usePopup();
  const { data: park } = useGetPark({ parkCodeOverride: parkCode });
  const { navigateToAcco, unitCode } = useNavigateToAcco({ parkCode, bookingReference });
  const hasRoutes = park?.allowAccommodationNavigation;

  const askForNumber = () =>
    openPopup({
      disableBackdropClose: true,
      component: (
        <PopupContent
          title={text('app.reservation.accoInputTitle')}
          text={text('app.forms.labels.accommodationnumber')}
          fields={[
            {
              id: 'accommodationnumber',
              value: unitCode ?? '',
              placeholder: text('app.reservation.accoPlaceholder'),
              width: 74,
              textAlign: 'center',
            },
          ]}
          ctaText={text('app.components.detail.moreinfo.address')}
          onCTA={async ({ accommodationnumber }, setLoading) => {
            setLoading(true);
            await navigateToAcco(accommodationnumber?.trim());
            setLoading(false);
            closePopup();
          }}
          showClose
        />
      ),
    });

  return (
    <Button
      testID="route"
      onPress={() => {
        closeBottomSheet();
        if (hasRoutes) askForNumber();
        else void navigateToAcco();
      }}
    >
      <Button.Text>
        {text(hasRoutes ? 'app.practical.routeAcco.title' : 'app.practical.routePark.title')}
      </Button.Text>
    </Button>
  );
}
