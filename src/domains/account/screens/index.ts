import '@/ui/lateModules';

export { SAPLogoutWebview } from '../components/SAPWebviews';
export { Login, LoginRetry, VerifyAccount } from '../components/signIn/Login';
export { Account } from './account/Account';
export { CreateAccountWrapper } from './createAccount/CreateAccount';
export { FeedbackConfirmation } from './profile/FeedbackConfirmation';
export { FeedbackSheet } from './profile/FeedbackSheet';
export { ProfileScreen } from './profile/ProfileScreen';
export { SelectLanguageSheet } from './profile/SelectLanguageSheet';
export { ReAuthenticate } from './ReAuthenticate';
