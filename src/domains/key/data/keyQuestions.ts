import { navigateAsync } from '@/core/navigation';
import type { RootRoutes } from '@/core/routes';
import { type MessageId, useText } from '@/i18n/texts';
import { useGetReservation } from '@/records/reservation';
import { useBrand } from '@/ui/theme/ThemeProvider';
import type { AccordionEntry } from '../components/Accordion';
import { useGetPinCode } from './pinCode';
import { useKeyStatus } from './status';

const faq = 'app.key.activeKeyActions.instructions.keyInstructions.faq';

const lockingTexts: Partial<Record<string, MessageId>> = {
  SaltoNeo: `${faq}.locking.cylinder.text`,
  SaltoOne: `${faq}.locking.doorFitting.text`,
};

/** What guests ask about the key of this booking, with the answers. */
export function useKeyQuestions({
  parkCode,
  bookingReference,
}: RootRoutes['KeyInstructions']): AccordionEntry[] {
  const text = useText();
  const { TVK } = useBrand();
  const { keyType } = useKeyStatus();
  const { data: pinCode } = useGetPinCode({ bookingReference });
  const { data: booking } = useGetReservation({ bookingReference });
  const sharesKey = booking?.featuresEnabled?.shareKey === true;

  const share = {
    buttonText: text(`${faq}.share.ctaText`),
    buttonIcon: 'share',
    onPress: () => void navigateAsync('KeyShare'),
  } as const;
  const combination =
    `${faq}.combibooking.${sharesKey ? 'withShareKey' : 'withoutShareKey'}` as const;

  const questions: (AccordionEntry & { applies: boolean })[] = [
    {
      id: 'key_faq_pincode',
      applies: Boolean(pinCode),
      title: text(`${faq}.pinCode.title`),
      text: text(`${faq}.pinCode.text`),
      cta: [
        {
          buttonText: text(`${faq}.pinCode.ctaText`),
          buttonIcon: 'pincode',
          onPress: () => void navigateAsync('PinCode', { bookingReference }),
        },
      ],
    },
    {
      id: 'key_faq_share',
      applies: sharesKey && (booking?.totalGuests ?? 0) > 1,
      title: text(`${faq}.share.title`),
      text: text(`${faq}.share.text`),
      cta: [share],
    },
    {
      id: 'key_faq_locking',
      applies: keyType !== 'FacilitiesOnly',
      title: text(`${faq}.locking.title`),
      text: text(lockingTexts[keyType ?? ''] ?? `${faq}.locking.wallReader.text`),
    },
    {
      id: 'key_faq_battery',
      applies: true,
      title: text(`${faq}.battery.title`),
      text: text(`${faq}.battery.text`),
    },
    {
      id: 'key_faq_does-not-work',
      applies: true,
      title: text(`${faq}.doesNotWork.title`),
      text: text(`${faq}.doesNotWork.text`),
      cta: [
        {
          buttonText: text(`${faq}.doesNotWork.ctaText`),
          buttonIcon: 'information-circular',
          onPress: () => void navigateAsync('KeyDoesNotWork', { parkCode }),
        },
      ],
    },
    {
      id: 'key_faq_internet',
      applies: true,
      title: text(`${faq}.internet.title`),
      text: text(`${faq}.internet.text`),
    },
    {
      id: 'key_faq_gate',
      applies: TVK,
      title: text(`${faq}.gate.title`),
      text: text(`${faq}.gate.text`),
      cta: [
        {
          buttonText: text(`${faq}.gate.ctaText`),
          buttonIcon: 'information-circular',
          onPress: () => void navigateAsync('AtThePark', { category: 'goodToKnow', parkCode }),
        },
      ],
    },
    {
      id: 'key_faq_nightlock',
      applies: keyType === 'SaltoOne',
      title: text(`${faq}.nightLock.doorFitting.title`),
      text: text(`${faq}.nightLock.doorFitting.text`),
    },
    {
      id: 'key_faq_combibooking',
      applies: Boolean(booking?.combiReference),
      title: text(`${combination}.title`),
      text: text(`${combination}.text`),
      cta: sharesKey ? [share] : undefined,
    },
  ];
  return questions.filter(({ applies }) => applies);
}
