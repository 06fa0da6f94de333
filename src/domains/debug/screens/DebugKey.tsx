import { Platform } from 'react-native';
import { navigateAsync } from '@/core/navigation';
import { thisApp } from '@/core/storeLinks';
import { LoginRetry, useLoginSheetOptions } from '@/domains/account';
import { useKeyStatus, useSalto, useSaltoUpdater } from '@/domains/key';
import { useCleaningChecklists } from '@/domains/stay';
import { addDays, getStartOfToday } from '@/i18n/dates';
import { useText } from '@/i18n/texts';
import { showAlert } from '@/platform/alert';
import { share } from '@/platform/share';
import { storage } from '@/platform/storage';
import { META_RES } from '@/records/demo/mockReservations';
import { useTestSettings } from '@/records/demo/testSettings';
import { useMetaReservation } from '@/records/MetaReservationProvider';
import { useGetReservation } from '@/records/reservation';
import { useUser } from '@/session/userContext';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';
import { type Section, Sections } from '../components/Sections';
import { useConfirm } from '../components/useConfirm';
import { useOverSheet } from '../components/useOverSheet';
import type { DeviceState } from '../data/deviceState';

const yesNo = (is: boolean) => (is ? 'YES' : 'NO');

const DUMMY_DATE = 1714566016;
const dummyKeyShare = {
  firstName: 'Wilmo',
  middleName: 'de',
  lastName: 'Testerink',
  bookingReference: '123456',
  activationCode: '123456',
  arrivalDate: DUMMY_DATE,
  departureDate: DUMMY_DATE,
  expiry: DUMMY_DATE,
  mainTenantFirstName: 'Wilmo',
};

function LoginRetryWrapper() {
  const { closeBottomSheet } = useBottomSheet();
  return <LoginRetry fixedAccountEmail onSuccess={closeBottomSheet} />;
}

export function DebugKey({ device }: { device: DeviceState }) {
  const sections = [
    useLockSection(device),
    useBookingSection(device),
    useSharedSection(),
    useMutationSection(),
  ];
  return <Sections sections={sections} />;
}

function useLockSection(device: DeviceState): Section {
  const text = useText();
  const { closeBottomSheet, openBottomSheet } = useBottomSheet();
  // Leaves out `noNetworkPopupContent`, so that the sign-in form also opens while the phone is
  // offline. The form itself shows that there is no connection.
  const { noNetworkPopupContent: _, ...loginSheet } = useLoginSheetOptions();
  const { reference, activated, numberOfKeys, deviceId, generatedId, saltoUserToken } = useSalto();
  return {
    title: 'Smart locks',
    entries: [
      ['active key', reference],
      ['activated', String(activated)],
      ['number of keys', numberOfKeys],
      ['deviceId', deviceId],
      ['generatedId', generatedId],
      // Shows only whether there is a token, because the token itself must stay secret.
      ['saltoUserToken', saltoUserToken && '...'],
      ['publicKey', device.saltoPublicKey && `${device.saltoPublicKey.slice(0, 30)}...`],
      ['has mobile key', yesNo(device.hasMobileKey)],
      {
        button: 'Re-authenticate',
        press() {
          closeBottomSheet();
          // `openBottomSheet` waits until the debug menu has closed, and then opens the sign-in
          // form.
          openBottomSheet({
            ...loginSheet,
            key: 'login-retry',
            title: text('app.login.reLogin.title'),
            component: LoginRetryWrapper,
          });
        },
      },
    ],
  };
}

function useBookingSection(device: DeviceState): Section {
  const { data: booking } = useGetReservation({});
  const { clearKeyShareData } = useSaltoUpdater();
  const { clearData } = useCleaningChecklists();
  const { keyShown, keyReady, accommodationReady, keyExpired } = useKeyStatus();
  const reference = booking?.bookingReference;
  const ofAndroid: Section['entries'] = [
    ['Location enabled', device.locationEnabled],
    ['Location coarse permission', device.locationCoarsePermission],
    ['Location fine permission', device.locationFinePermission],
    ['Location background permission', device.locationBackgroundPermission],
  ];
  const ofBooking: Section['entries'] = [
    ['Reservation status', booking?.status],
    ['KeyShown', `${yesNo(keyShown)} (is there gonna be a key)`],
    ['KeyReady', `${yesNo(keyReady)} (is the key ready to be used)`],
    ['AccommodationReady', `${yesNo(accommodationReady)} (within stay)`],
    ['KeyExpired', `${yesNo(keyExpired)} (after stay)`],
    {
      button: 'Invalidate key-share link',
      press() {
        clearKeyShareData();
        showAlert('cleared');
      },
    },
    {
      button: 'Reset digital cleaning',
      press() {
        clearData();
        showAlert('cleared');
      },
    },
    {
      button: "Reset 'check accommodation damage' popup",
      press() {
        storage.remove(`${reference}_checkAccommodationShown`);
        showAlert('Cleared. Restart the app to see it again.');
      },
    },
  ];
  return {
    entries: [
      ['Bluetooth state', device.bluetoothState],
      ...(Platform.OS === 'android' ? ofAndroid : []),
      ['Upcoming reservation', reference],
      ...(reference ? ofBooking : []),
    ],
  };
}

function useSharedSection(): Section {
  const text = useText();
  const confirm = useConfirm();
  const { closeBottomSheet } = useBottomSheet();
  const over = useOverSheet();
  const { addMetaReservation, clearMetaReservations } = useMetaReservation();
  const { setKeyShareData } = useSaltoUpdater();

  const addShared = () => {
    for (const { bookingReference, arrivalDate, departureDate } of META_RES) {
      if (!bookingReference || !arrivalDate || !departureDate) return;
      addMetaReservation({ bookingReference, arrivalDate, departureDate });
    }
    closeBottomSheet();
    void navigateAsync('BottomTabs', { screen: 'BookingsTab' });
  };

  const shareDemoKey = async () => {
    setKeyShareData({
      bookingReference: '444444444',
      createdTimestamp: getStartOfToday(),
      expirationTimestamp: addDays(getStartOfToday(), 1),
      shareCode: '',
      useLimit: 0,
      shareLink: thisApp.dynamicLink,
      sharedKeys: {},
    });
    const title = text('app.key.share.keyShareLink.title');
    try {
      // Opens the phone's share dialog for a test. The message is empty, because a demo key opens
      // no door.
      await share({ title, subject: title, message: '' });
    } catch {
      showAlert('', text('app.forms.tablebooking.error.generic'));
    }
  };

  return {
    title: 'Meta Reservations',
    entries: [
      'Reservations where you received, and accepted a shared key',
      { button: 'Add meta reservation', press: addShared },
      {
        button: 'Delete all meta reservations',
        press: () =>
          confirm(
            'Delete meta reservations',
            'These are the listed reservations where you received, and accepted a shared key',
            clearMetaReservations,
          ),
      },
      { button: 'Test Share Reservation', press: shareDemoKey },
      {
        button: 'Show key accept screen (dummy)',
        press: over(() => navigateAsync('KeyShareAccept', dummyKeyShare)),
      },
    ],
  };
}

function useMutationSection(): Section | false {
  const { demoMode } = useUser();
  const { enableMutations, setEnableMutations } = useTestSettings();
  return (
    demoMode && {
      title: 'Mutations',
      entries: [
        ['enabled', enableMutations ? 'yes' : 'no'],
        {
          button: 'Enable/disable',
          press() {
            setEnableMutations(!enableMutations);
            if (enableMutations) return;
            showAlert(
              'mutations enabled',
              'proceed with caution! mutations are attempted on the production endpoint',
            );
          },
        },
      ],
    }
  );
}
