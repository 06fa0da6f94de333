import type { MessageId } from '@/i18n/texts';
import type { IllustrationName } from '@/ui/illustrations/allIllustrations';

export interface OnboardingSlide {
  id: 'informationAtHand' | 'discover' | 'enjoy' | 'login' | 'locationPermission' | 'end';
  illustration: IllustrationName;
  title: MessageId;
  /** One text below the title, or several texts that are shown as a list. */
  body: MessageId | MessageId[];
  /** True if the guest has to press a button to continue. Swiping is then disabled. */
  hasAction: boolean;
}

export const slides: OnboardingSlide[] = [
  {
    id: 'informationAtHand',
    illustration: 'hand',
    title: 'app.onboarding.slide.informationAtHand.title',
    body: 'app.onboarding.slide.informationAtHand.subTitle',
    hasAction: false,
  },
  {
    id: 'discover',
    illustration: 'discover',
    title: 'app.onboarding.slide.discover.title',
    body: 'app.onboarding.slide.discover.subTitle',
    hasAction: false,
  },
  {
    id: 'enjoy',
    illustration: 'enjoy',
    title: 'app.onboarding.slide.enjoy.title',
    body: 'app.onboarding.slide.enjoy.subTitle',
    hasAction: false,
  },
  {
    id: 'login',
    illustration: 'experience',
    title: 'app.onboarding.slide.login.title',
    body: 'app.onboarding.slide.login.subTitle',
    hasAction: true,
  },
  {
    id: 'locationPermission',
    illustration: 'location',
    title: 'app.onboarding.slide.location.title',
    body: ['app.onboarding.slide.location.list.item1', 'app.onboarding.slide.location.list.item2'],
    hasAction: true,
  },
  {
    id: 'end',
    illustration: 'done',
    title: 'app.onboarding.slide.end.title',
    body: 'app.onboarding.slide.end.subTitle',
    hasAction: true,
  },
];
