import { CalmPage } from '@/app/components/CalmPage';

export { KeyLoginRetry } from '../components/KeyLoginRetry';
export { KeyTab } from '../components/KeyTab';
export { SaltoLoginWebview } from '../components/SaltoLoginWebview';
export { KeyScreen, KeyScreenPage } from './KeyScreen';

const Coming = () => <CalmPage closes />;
export const KeyShareScreen = Coming;
export const KeyInstructions = Coming;
export const KeyFacilityInstructions = Coming;
export const KeyDoesNotWorkWrapper = Coming;
export const KeyShareAcceptWrapper = Coming;
export const PinCodeScreen = Coming;
