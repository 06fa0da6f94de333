/** The domain's screens and all that only a key needs, fetched together. */
export { KeyLoginRetry } from '../components/KeyLoginRetry';
export { KeyTab } from '../components/KeyTab';
export { SaltoLoginWebview } from '../components/SaltoLoginWebview';
export { readKeyShare } from '../rules/keyShareLink';
export { KeyDoesNotWorkWrapper } from './KeyDoesNotWork';
export { KeyFacilityInstructions } from './KeyFacilityInstructions';
export { KeyInstructions } from './KeyInstructions';
export { KeyScreen, KeyScreenPage } from './KeyScreen';
export { KeyShareAcceptWrapper } from './KeyShareAccept';
export { KeyShareScreen } from './KeyShareScreen';
export { PinCodeScreen } from './PinCodeScreen';
