import type { IllustrationName } from '@/app/components/illustrations/allIllustrations';
import type { MessageId } from '@/app/i18n/texts';

export interface OnboardingSlide {
  id: 'informationAtHand' | 'discover' | 'enjoy' | 'login' | 'end';
  illustration: IllustrationName;
  title: MessageId;
  subtitle: MessageId;
  /** It asks something of the guest: its buttons lead on, not a swipe. */
  hasAction: boolean;
}

const slide = <Id extends OnboardingSlide['id']>(
  id: Id,
  illustration: IllustrationName,
  hasAction = false,
): OnboardingSlide => ({
  id,
  illustration,
  title: `app.onboarding.slide.${id}.title`,
  subtitle: `app.onboarding.slide.${id}.subTitle`,
  hasAction,
});

export const slides = [
  slide('informationAtHand', 'hand'),
  slide('discover', 'discover'),
  slide('enjoy', 'enjoy'),
  slide('login', 'experience', true),
  slide('end', 'done', true),
];
