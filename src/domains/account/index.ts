export { type Profile, useGetProfile } from './data/profile';
export { IdentitySession } from './IdentitySession';
export { ProfileScreen, useProfileScreens } from './routes';
export { type GuestType, useGuestType } from './rules/guestType';
export { FeedbackSheet, LoginRetry, useLoginSheetOptions } from './sheets';
export { usePendingAccountVerification } from './usePendingAccountVerification';
