import { useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { useSurvicate } from '@/analytics/metrics';
import { linkRouter } from '@/core/linkRouter';
import { thisApp } from '@/core/storeLinks';
import { useMessageListUpdater } from '@/domains/device';
import { SaltoKS } from '@/domains/key';
import { formatDayWithTime } from '@/i18n/dates';
import { useText } from '@/i18n/texts';
import { copyText } from '@/platform/clipboard';
import { TokenManager } from '@/session/tokenManager';
import { useUser, useUserUpdater } from '@/session/userContext';
import { Button } from '@/ui/buttons/Button';
import { CopiedTooltip, type CopiedTooltipHandle } from '@/ui/content/CopiedTooltip';
import { TextField } from '@/ui/forms/TextField';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';
import { DateFormatTests } from '../components/DateFormatTests';
import { type Section, Sections } from '../components/Sections';
import type { DeviceState } from '../data/deviceState';
import { toAttributionResult } from '../rules/testLink';
import { useGeofenceSection } from './useGeofenceSection';

/**
 * Delay after a tap on "Suppress Apple Pay" or "Enable Apple Pay", in milliseconds. iOS needs this
 * time to report the new status.
 */
const WALLET_DELAY = 100;

const yesNo = (is: boolean) => (is ? 'yes' : 'no');

export function DebugOther({ device }: { device: DeviceState }) {
  const sections = [
    useAuthSection(),
    useOnboardingSection(),
    useGeofenceSection(device),
    walletSection(device),
    useSurveySection(),
    { title: 'Firebase', entries: [<CopyToken key="token" token={device.fcmToken} />] },
    useMessageSection(),
    { title: 'Right Now:', entries: [<DateFormatTests key="dates" />] },
    useLinkSection(),
  ];
  return <Sections sections={sections} />;
}

function useAuthSection(): Section {
  const { isLoggedIn, isAuthorized } = useUser();
  const [expiry] = useState(() => TokenManager.getTokenExpiry());
  return {
    title: 'Auth',
    entries: [
      ['Is Logged In', yesNo(isLoggedIn)],
      ['Is Authorized', yesNo(isAuthorized)],
      ['Token expiry', expiry && formatDayWithTime(expiry)],
    ],
  };
}

function useOnboardingSection(): Section {
  const { userState } = useUser();
  const { setUserState } = useUserUpdater();
  const { closeBottomSheet } = useBottomSheet();
  return {
    title: 'Onboarding',
    entries: [
      ['Current user state', userState],
      {
        button: "Set userState to 'newUser'",
        press() {
          setUserState('newUser');
          closeBottomSheet();
        },
      },
    ],
  };
}

function walletSection(device: DeviceState): Section | false {
  const change = (button: string, ask: () => Promise<unknown>) => ({
    button,
    press: () =>
      ask().then(
        () => void setTimeout(device.refresh, WALLET_DELAY),
        () => {},
      ),
  });
  return (
    Platform.OS === 'ios' && {
      title: 'Apple pay',
      entries: [
        ['Pass library status', device.passLibraryStatus ? 'available' : 'unavailable'],
        ['Suppression status', device.suppressionStatus ? 'suppressed' : 'not suppressed'],
        change('Suppress Apple Pay', SaltoKS.suppressApplePay),
        change('Enable Apple Pay', SaltoKS.enableApplePay),
      ],
    }
  );
}

function useSurveySection(): Section {
  const { invokeEvent } = useSurvicate();
  return {
    title: 'Surveys',
    entries: [{ button: "invoke 'test' event", press: () => invokeEvent('test') }],
  };
}

function useMessageSection(): Section {
  const text = useText();
  const { addNotification } = useMessageListUpdater();
  return {
    title: 'Notification center',
    entries: [
      {
        button: 'Post identification message',
        press: () =>
          addNotification({
            title: text('app.messages.identification.title'),
            text: text('app.messages.identification.text'),
            label: 'booking-info',
          }),
      },
    ],
  };
}

function CopyToken({ token }: { token: string }) {
  const text = useText();
  const tooltip = useRef<CopiedTooltipHandle>(null);
  return (
    <View>
      <CopiedTooltip ref={tooltip} text={`FCM token:\n${text('app.general.copied')}`} />
      <Button
        disabled={!token}
        onPress={() => {
          copyText(token);
          tooltip.current?.show();
        }}
      >
        <Button.Text>Copy FCM token</Button.Text>
      </Button>
    </View>
  );
}

function useLinkSection(): Section {
  const [link, setLink] = useState('');
  return {
    title: 'Process universal link',
    entries: [
      <TextField
        key="link"
        isValid
        aria-label="Link"
        autoCapitalize="none"
        autoCorrect={false}
        placeholder={`${thisApp.dynamicLink}/xxxx/sharedigitalkey?data=...`}
        value={link}
        onChangeText={setLink}
      />,
      { button: 'Process', press: () => linkRouter.processLink(toAttributionResult(link)) },
    ],
  };
}
