import { Suspense } from 'react';
import { screenGroup } from '@/app/core/screenGroup';
import { part } from './lazy';
import { useLoginSheetOptions } from './sheets';

declare module '@/app/core/routes' {
  interface Routes {
    Account: undefined;
    SelectLanguageSheet: undefined;
    CreateAccount: undefined;
    FeedbackConfirmation: undefined;
    ReAuthenticate: undefined;
  }
}

const Profile = part('ProfileScreen');

/** Every tab is drawn at the start: the first one must not wait for the code of this one. */
export const ProfileScreen = () => (
  <Suspense>
    <Profile loginSheetOptions={useLoginSheetOptions()} />
  </Suspense>
);

export const useProfileScreens = screenGroup({
  Account: part('Account'),
  SelectLanguageSheet: part('SelectLanguageSheet'),
  CreateAccount: part('CreateAccountWrapper'),
  FeedbackConfirmation: part('FeedbackConfirmation'),
  ReAuthenticate: part('ReAuthenticate'),
});
