import { Platform } from 'react-native';
import { useParkMutation } from '@/data/parkService';
import { SaltoKS, useKeyStatus, useSalto } from '@/domains/key';
import { useCulture, useDeviceLanguage } from '@/i18n/CultureProvider';
import { buildNumber, version } from '@/platform/build';
import { deviceInfo } from '@/platform/deviceInfo';
import { analytics } from '@/platform/reporting';
import { useSelectedPark } from '@/records/parks';
import { useGetReservation } from '@/records/reservation';
import { park } from '@/services/graphql';
import { useUser } from '@/session/userContext';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { useGuestType } from '../rules/guestType';

const post = park(`
  mutation postFeedback($request: PostFeedbackRequest!) {
    postFeedback(request: $request) { success }
  }
`);

/** Subject of the feedback. It is also the key of the analytics event. */
export type FeedbackSubject = 'FeedbackApp' | 'FeedbackMap';
export type Rating = 'positive' | 'negative' | 'neutral';

interface Feedback {
  message: string;
  subject: FeedbackSubject;
  rating?: Rating;
}

const yesOrNo = (value: boolean) => (value ? 'yes' : 'no');

/** Sends feedback with details about the app, the phone and the booking. */
export function useSendFeedback() {
  const { isLoggedIn } = useUser();
  const { cultureCode } = useCulture();
  const deviceLanguage = useDeviceLanguage();
  const appearance = useSelectedAppearanceMode();
  const selected = useSelectedPark();
  const { data: reservation } = useGetReservation({});
  const guestType = useGuestType({ reservation, isLoggedIn });
  const { reference } = useSalto();
  const { keyShown, keyReady } = useKeyStatus({});

  const { mutateAsync } = useParkMutation({ query: post, outputKey: 'postFeedback' });

  return {
    async sendFeedback({ message, subject, rating }: Feedback) {
      const [deviceId, appInstanceId, hasMobileKey] = await Promise.all([
        deviceInfo.getUniqueId(),
        analytics.getAppInstanceId(),
        SaltoKS.hasMobileKey({ bookingReference: reference }).catch(() => false),
      ]);
      const answer = await mutateAsync({
        request: {
          actionType: subject,
          message,
          rating: rating ?? '',
          deviceId,
          // The service expects these two fields with swapped values.
          appVersion: `v.${buildNumber}`,
          appVersionCode: version,
          appInstanceId,
          platform: Platform.OS,
          osVersion: String(deviceInfo.apiLevel ?? deviceInfo.systemVersion),
          isLoggedIn,
          parkSelected: selected.parkCode ?? '',
          parkReservation: reservation?.parkCode ?? '',
          appLanguage: cultureCode,
          deviceLanguage,
          guestType,
          activeKey: reference,
          hasMobileKey,
          appAppearance: appearance ?? 'light',
          keyShown: yesOrNo(keyShown),
          keyReady: yesOrNo(keyReady),
          bookingStatus: reservation?.status ?? '',
        },
      });
      if (!answer.success) throw new Error('The remark was not taken');
    },
  };
}
