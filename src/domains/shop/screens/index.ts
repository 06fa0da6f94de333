export { PaymentConfirmation } from './PaymentConfirmation';
