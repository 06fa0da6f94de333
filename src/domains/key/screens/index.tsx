import { CalmPage } from '@/app/components/CalmPage';

export { KeyLoginRetry } from '../components/KeyLoginRetry';
export { SaltoLoginWebview } from '../components/SaltoLoginWebview';

export const KeyScreen = () => <CalmPage title="app.key.key.title" />;
const Coming = () => <CalmPage closes />;
export const KeyShareScreen = Coming;
export const KeyInstructions = Coming;
export const KeyFacilityInstructions = Coming;
export const KeyDoesNotWorkWrapper = Coming;
export const KeyShareAcceptWrapper = Coming;
export const PinCodeScreen = Coming;
