import { lazy, Suspense } from 'react';
import { lazyScreen } from '@/app/components/lazyScreen';
import type { ScreenGroup } from '@/app/core/navigation';
import { LocationServicesOverlayWrapper } from '@/domains/device';
import { useLoginSheetOptions } from './sheets';

const load = () => import('./screens');
const Account = lazyScreen(load, 'Account');
const SelectLanguageSheet = lazyScreen(load, 'SelectLanguageSheet');
const CreateAccountWrapper = lazyScreen(load, 'CreateAccountWrapper');
const Profile = lazy(async () => ({ default: (await load()).ProfileScreen }));

export const ReAuthenticate = lazyScreen(load, 'ReAuthenticate');
export const FeedbackConfirmation = lazyScreen(load, 'FeedbackConfirmation');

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
