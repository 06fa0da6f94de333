import { Suspense } from 'react';
import type { ScreenGroup } from '@/app/core/navigation';
import { LocationServicesOverlayWrapper } from '@/domains/device';
import { part } from './lazy';
import { useLoginSheetOptions } from './sheets';

const Account = part('Account');
const SelectLanguageSheet = part('SelectLanguageSheet');
const CreateAccountWrapper = part('CreateAccountWrapper');
const Profile = part('ProfileScreen');

export const ReAuthenticate = part('ReAuthenticate');
export const FeedbackConfirmation = part('FeedbackConfirmation');

/** Every tab is drawn at the start: the first one must not wait for the code of this one. */
export const ProfileScreen = () => (
  <Suspense>
    <Profile loginSheetOptions={useLoginSheetOptions()} />
  </Suspense>
);

export const useProfileScreens: ScreenGroup = stack => (
  <>
    <stack.Screen name="Account" component={Account} />
    <stack.Screen name="SelectLanguageSheet" component={SelectLanguageSheet} />
    <stack.Screen name="CreateAccount" component={CreateAccountWrapper} />
    <stack.Screen name="LocationServicesOverlay" component={LocationServicesOverlayWrapper} />
  </>
);
