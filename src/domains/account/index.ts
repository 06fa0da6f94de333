export { usePendingAccountVerification } from './data/pendingVerification';
export { useProfileScreens } from './routes';
export { type GuestType, useGuestType } from './rules/guestType';
export { FeedbackConfirmation, ProfileScreen, ReAuthenticate } from './screens';
