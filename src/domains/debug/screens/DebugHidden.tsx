import { useContext } from 'react';
import { navigateAsync, openPopupOverlay } from '@/core/navigation';
import { useOpenInteractiveMap } from '@/domains/maps';
import { useText } from '@/i18n/texts';
import { storage } from '@/platform/storage';
import { useTestSettings } from '@/records/demo/testSettings';
import { useGetReservation } from '@/records/reservation';
import { usePopupContentErrorMutation, usePopupContentErrorQuery } from '@/ui/popup/notices';
import { PopupContent, type PopupContentProps } from '@/ui/popup/PopupContent';
import { usePopup } from '@/ui/popup/PopupProvider';
import { type Festivities, FestivityContext } from '@/ui/theme/festivities';
import { type Section, Sections } from '../components/Sections';
import { useOverSheet } from '../components/useOverSheet';

const pimmo = { name: 'Pimmo', age: 5, birthdayGamePlayed: false };

/** Opens screens that guests only see in special situations. */
export function DebugHidden() {
  const sections = [
    usePages(),
    usePopups(),
    useFestivitySection(),
    useWishSection(),
    useBirthdaySection(),
  ];
  return <Sections sections={sections} />;
}

function usePages(): Section {
  const over = useOverSheet();
  const { data: booking } = useGetReservation({});
  const { enableMapShakeMenu, setEnableMapShakeMenu } = useTestSettings();
  const openInteractiveMap = useOpenInteractiveMap();
  const openMap = () => openInteractiveMap({ parkCode: booking?.parkCode || 'PKA' });
  const stay = {
    parkCode: booking?.parkCode ?? '',
    accommodationCode: booking?.accommodationCode ?? '',
  };
  const checkout = (button: string, hasOpenCredit: boolean, hasConnectingReservation = false) => ({
    button,
    press: over(() =>
      navigateAsync('CheckoutNowConfirmation', {
        ...stay,
        hasConnectingReservation,
        hasOpenCredit,
      }),
    ),
  });
  return {
    title: 'Hidden pages',
    entries: [
      {
        button: "Open 'app deprecated' page",
        press: over(() => navigateAsync('AppDeprecated')),
      },
      { button: "Open 'app blocked' page", press: over(() => navigateAsync('AppBlocked')) },
      {
        button: "Open 're-authenticate' page",
        press: over(() => navigateAsync('ReAuthenticate')),
      },
      {
        button: 'Open camping checkin page',
        press: over(() => navigateAsync('CheckinConfirmation', stay)),
      },
      {
        button: 'Open reservation form confirmation',
        press: over(() => navigateAsync('FormConfirmation')),
      },
      "Open 'checkout now confirmation' page",
      [checkout('Without credit', false), checkout('With credit', true)],
      checkout("Open 'checkout now conf. connecting res.' page", false, true),
      {
        button: "Open 'bookings onboarding' page",
        press: over(() => navigateAsync('BookingsOnboarding', { mock: true })),
      },
      { button: 'Open interactive map', press: over(openMap) },
      { button: 'Open parks map', press: over(() => navigateAsync('ParksMap')) },
      {
        button: `${enableMapShakeMenu ? 'Disable' : 'Enable'} map shake menu`,
        press: () => setEnableMapShakeMenu(!enableMapShakeMenu),
      },
      {
        button: 'Show flatlist image masonry test',
        press: over(() => navigateAsync('MasonryTest')),
      },
    ],
  };
}

function usePopups(): Section {
  const text = useText();
  const over = useOverSheet();
  const { openPopup } = usePopup();
  const { data: booking } = useGetReservation({});
  const noQuery = usePopupContentErrorQuery();
  const noMutation = usePopupContentErrorMutation();
  const open = (key: string, content: PopupContentProps) =>
    over(() =>
      openPopup({
        key,
        disableBackdropClose: true,
        component: (
          <PopupContent ctaText={text('app.general.understood')} closeOnCTA {...content} />
        ),
      }),
    );
  return {
    title: 'Hidden popups',
    entries: [
      {
        button: "Open 'no internet at query' popup",
        press: over(() => openPopupOverlay(noQuery)),
      },
      {
        button: "Open 'no internet at mutation' popup",
        press: over(() => openPopupOverlay(noMutation)),
      },
      {
        button: "Open 'check accommodation' popup",
        press: open('check-accommodation', {
          symbol: 'attention',
          title: text('app.key.checkAccommodationTitle'),
          text: text('app.key.checkAccommodationText'),
          onCTA() {
            const reference = booking?.bookingReference;
            if (reference) storage.set(`${reference}_checkAccommodationShown`, 'true');
          },
        }),
      },
      {
        button: "Open 'wait for accommodation' popup",
        press: open('accept-key-expired', {
          symbol: 'info',
          title: text('app.key.status.beforeStay.popup.title'),
          text: text('app.key.status.beforeStay.popup.text'),
        }),
      },
    ],
  };
}

/** Returns a function that switches a festivity on or off. This lasts until the app is closed. */
function useToggleFestivity() {
  const { festivities, setFestivities, setForceFestivities } = useContext(FestivityContext);
  return (name: keyof Festivities) => {
    setForceFestivities(true);
    setFestivities({ ...festivities, [name]: !festivities[name] });
  };
}

function useFestivitySection(): Section {
  const over = useOverSheet();
  const toggle = useToggleFestivity();
  const seasons = (['valentine', 'christmas', 'snow', 'easter'] as const).map(name => ({
    button: `Toggle '${name}' festivity`,
    testID: `festivity-${name}`,
    press: () => toggle(name),
  }));
  return {
    title: 'Festivities',
    entries: [
      ...seasons,
      {
        button: 'Open Easter Gratulation',
        press: over(() => navigateAsync('EggsConfirmation')),
      },
    ],
  };
}

const wishAnswer = {
  forWho: 'S. Claus',
  message:
    'Door alle andere wensen zijn alle koekjes helaas al vergeven... Probeer het volgend jaar gerust nog een keer. Fijne feestdagen!',
};

function useWishSection(): Section {
  const over = useOverSheet();
  return {
    title: 'Festivities: Wishing tree',
    entries: [
      {
        button: 'Open wishing tree page ',
        press: over(() => navigateAsync('WishingTree')),
      },
      {
        button: 'Open wishing tree result ',
        testID: 'wishing-tree-result',
        press: over(() => navigateAsync('MakeAWishResult', { mock: wishAnswer })),
      },
      {
        button: 'Open wishing tree confirmation ',
        testID: 'wishing-tree-confirmation',
        press: over(() => navigateAsync('MakeAWishConfirmation')),
      },
    ],
  };
}

function useBirthdaySection(): Section {
  const over = useOverSheet();
  const toggle = useToggleFestivity();
  const { setBirthdays, setCurrentBirthday } = useContext(FestivityContext);
  return {
    title: 'Festivities: Birthday',
    entries: [
      {
        button: 'Mock birthday ',
        press() {
          toggle('birthday');
          setBirthdays([pimmo]);
        },
      },
      {
        button: 'Clear mock birthday ',
        press() {
          setBirthdays(null);
          setCurrentBirthday(null);
          storage.remove(`birthdayGamePlayed-${pimmo.name}-${pimmo.age}`);
        },
      },
      {
        button: 'Open birthday celebration page ',
        press: over(() => navigateAsync('BirthdayCelebration')),
      },
    ],
  };
}
