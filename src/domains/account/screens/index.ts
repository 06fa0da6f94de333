/** The domain's screens and sheets, fetched together when the first of them opens. */
export { Login, LoginRetry, VerifyAccount } from '../components/signIn/Login';
