import type { MessageId } from '@/i18n/texts';
import type { IllustrationName } from '@/ui/illustrations/allIllustrations';

export interface OnboardingSlide {
  id: 'informationAtHand' | 'discover' | 'enjoy' | 'login' | 'locationPermission' | 'end';
  illustration: IllustrationName;
  title: MessageId;
  /** One text, or several with a dot before each. */
  body: MessageId | MessageId[];
  /** It asks something of the guest: its buttons lead on, not a swipe. */
  hasAction: boolean;
}

const slide = <Id extends Exclude<OnboardingSlide['id'], 'locationPermission'>>(
  id: Id,
  illustration: IllustrationName,
  hasAction = false,
): OnboardingSlide => ({
  id,
  illustration,
  title: `app.onboarding.slide.${id}.title`,
  body: `app.onboarding.slide.${id}.subTitle`,
  hasAction,
});

export const slides: OnboardingSlide[] = [
  slide('informationAtHand', 'hand'),
  slide('discover', 'discover'),
  slide('enjoy', 'enjoy'),
  slide('login', 'experience', true),
  {
    id: 'locationPermission',
    illustration: 'location',
    title: 'app.onboarding.slide.location.title',
    body: ['app.onboarding.slide.location.list.item1', 'app.onboarding.slide.location.list.item2'],
    hasAction: true,
  },
  slide('end', 'done', true),
];
