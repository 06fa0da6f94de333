import { useContext, useEffect } from 'react';
import { useMetaReservation, useSelectPark } from '@/domains/bookings';
import { useMessageListUpdater } from '@/domains/device';
import { loadKeyShare, loadKeys, useSaltoUpdater } from '@/domains/key';
import { useMapState } from '@/domains/maps';
import { useReadGuides } from '@/domains/park';
import { useConfirmedCampingSpots } from '@/domains/stay';
import { links } from '@/platform/links';
import { useChangeAppearanceMode } from '../components/theme/appearance';
import { FestivityContext } from '../components/theme/festivities';
import { now } from '../core/clock';
import { useText } from '../i18n/texts';
import { TokenManager } from '../session/tokenManager';
import { useUser, useUserUpdater } from '../session/userContext';
import { Deeplink, DeeplinkUpdater } from './NavigationProvider';
import { setRemoteConfigSettings } from './remoteSettings';
import { readStoredState, takeStoredMessages } from './storedState';

const DEMO_PARK = 'PKA';

/** Hands everything stored to the provider that owns it. The splash picture stays until it is done. */
export function AppLoading() {
  const { demoMode } = useUser();
  const { setUUID, setUserState } = useUserUpdater();
  const { changeAppearanceMode } = useChangeAppearanceMode();
  const { setFestivitiesDisabled } = useContext(FestivityContext);
  const { setReadGuides } = useReadGuides();
  const { setConfirmedCampingSpots } = useConfirmedCampingSpots();
  const { setMetaReservations } = useMetaReservation();
  const { setSelectedMapType } = useMapState();
  const { setKeys, setKeyShareData } = useSaltoUpdater();
  const { setNotifications } = useMessageListUpdater();
  const selectPark = useSelectPark();
  const link = useContext(Deeplink);
  const keepLink = useContext(DeeplinkUpdater);
  const text = useText();

  const restore = async (stored: ReturnType<typeof readStoredState>) => {
    changeAppearanceMode(stored.appearanceMode);
    setFestivitiesDisabled(stored.festivitiesDisabled);
    selectPark(demoMode ? DEMO_PARK : stored.park);
    if (stored.readGuides) setReadGuides(stored.readGuides);
    if (stored.confirmedCampingSpots) setConfirmedCampingSpots(stored.confirmedCampingSpots);
    if (stored.metaReservations) setMetaReservations(stored.metaReservations);
    if (stored.mapType) setSelectedMapType(stored.mapType);

    await TokenManager.init();
    const userId = TokenManager.getUUID() ?? stored.userId;
    if (userId) setUUID(userId);

    const keys = await loadKeys(stored, Boolean(userId));
    setKeyShareData(await loadKeyShare(stored.keyShareData));
    setKeys(keys);

    if (link) {
      // It comes back as a link that reaches the running app, and finds the screens there.
      keepLink('');
      links.open(link);
    }
    if (!demoMode) setRemoteConfigSettings().catch(() => {});

    const messages = takeStoredMessages();
    const welcome = {
      createdAt: new Date(now()).toISOString(),
      title: text('app.notificationcenter.defaultMessage.title'),
      text: text('app.notificationcenter.defaultMessage.text'),
    };
    setNotifications(messages.length > 0 ? messages : [welcome]);
  };

  // Once, with the values of the first render.
  useEffect(() => {
    const stored = readStoredState();
    restore(stored)
      .catch(error => console.error(error))
      .finally(() => setUserState(stored.isOnboarded ? 'onboarded' : 'newUser'));
  }, []);

  return null;
}
