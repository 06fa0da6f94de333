/*
 * Shows a park's plan as a PDF above a button that starts the route. `hasFailed` decides whether
 * the PDF or the error message is mounted. A failed PDF sets it, and both the automatic retry and
 * the message's own retry clear it, which mounts a new PDF. The route button works independently
 * of the PDF: it closes the bottom sheet and then either asks for an accommodation number or
 * navigates at once.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import { getSiteUrl } from '@/core/appMedia';
import { useRetry } from '@/core/useRetry';
import { useText } from '@/i18n/texts';
import { Pdf } from '@/platform/pdf';
import { useGetPark } from '@/records/park';
import { Button } from '@/ui/buttons/Button';
import { LoadingFailed } from '@/ui/content/LoadingFailed';
import { Loader } from '@/ui/illustrations/Loader';
import { PopupContent } from '@/ui/popup/PopupContent';
import { usePopup } from '@/ui/popup/PopupProvider';
import { Column } from '@/ui/screen/Column';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useNavigateToAcco } from '../data/directions';
import type { ParkMapProps } from '../sheets';

/** Darkens the printed map in the dark theme, because it exists only in light colours. */
const dusk = {
  position: 'absolute',
  inset: 0,
  backgroundColor: 'rgba(7, 14, 28, 0.5)',
  pointerEvents: 'none',
} as const;

/** Shows the printed map of a park, and a button for the route. */
export function ParkMap({ parkCode, bookingReference }: ParkMapProps) {
  const { colors, space } = useTheme();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const { insets } = useScreenSize();
  const { logEvent, logScreenView, logCrash } = useMetrics();
  const [hasFailed, setHasFailed] = useState(false);

  // Logs when the map is mounted. The effect would run again if one of the two functions changed
  // its identity, so the count of views depends on stable functions from `useMetrics`.
  useEffect(() => {
    logEvent('ViewMap');
    logScreenView('LegacyMap');
  }, [logEvent, logScreenView]);

  const tryAgain = () => setHasFailed(false);
  // `isThere` resets the delay between retries when the data is loaded. Here `isThere` can always
  // be false, because a loaded map doesn't fail later.
  useRetry({ isMissing: hasFailed, isThere: false }, tryAgain);

  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render.
  if (!parkCode) return null;
  // Each failed attempt is logged, including failures after a retry. Setting the state unmounts
  // the PDF, so that the next attempt starts with a new one.
  const fail = () => {
    logCrash(new Error(`No plan of ${parkCode}`), 'pdf-error');
    setHasFailed(true);
  };
  // Gives `LoadingFailed` the shape of a query, although no query loads the PDF. `isFetching` can
  // stay false, because `refetch` clears `hasFailed` and so removes the message immediately.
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
            {isDark && <View style={dusk} />}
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

/**
 * Offers the route to an accommodation if the park allows it, and otherwise the route to the park.
 * Until the park is loaded, `hasRoutes` is undefined, so the button shows and does the same as for
 * a park without accommodation routes.
 */
function RouteButton({ parkCode, bookingReference }: ParkMapProps) {
  const text = useText();
  const { closeBottomSheet } = useBottomSheet();
  const { openPopup, closePopup } = usePopup();
  const { data: park } = useGetPark({ parkCodeOverride: parkCode });
  const { navigateToAcco, unitCode } = useNavigateToAcco({ parkCode, bookingReference });
  const hasRoutes = park?.allowAccommodationNavigation;

  // The field starts with the guest's known unit code, or empty if there is none. The guest can
  // replace it, so the route can also lead to another accommodation.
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
            // Spaces around the typed number are removed. The popup stays open in its loading
            // state until the navigation call has finished.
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
