export { FeedbackConfirmation, ProfileScreen, ReAuthenticate } from './calmScreens';
export { usePendingAccountVerification } from './data/pendingVerification';
export { type Profile, useGetProfile } from './data/profile';
export { useProfileScreens } from './routes';
export { type GuestType, useGuestType } from './rules/guestType';
export { useLoginSheetOptions } from './sheets';
