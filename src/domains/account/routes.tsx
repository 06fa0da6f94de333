import { screenGroup } from '@/core/screenGroup';
import { part } from './lazy';
import { useLoginSheetOptions } from './sheets';

declare module '@/core/routes' {
  interface Routes {
    Account: undefined;
    SelectLanguageSheet: undefined;
    CreateAccount: undefined;
    FeedbackConfirmation: undefined;
    ReAuthenticate: undefined;
  }
}

const Profile = part('ProfileScreen');

export const ProfileScreen = () => <Profile loginSheetOptions={useLoginSheetOptions()} />;

export const useProfileScreens = screenGroup({
  Account: part('Account'),
  SelectLanguageSheet: part('SelectLanguageSheet'),
  CreateAccount: part('CreateAccountWrapper'),
  FeedbackConfirmation: part('FeedbackConfirmation'),
  ReAuthenticate: part('ReAuthenticate'),
});
