/** The domain's screens and sheets, fetched together when the first of them opens. */
export { CheckinConfirmation } from './CheckinConfirmation';
export { CheckinNowSheet } from './CheckinNowSheet';
export { CheckoutNowConfirmation } from './CheckoutNowConfirmation';
export { CheckoutNowSheet } from './CheckoutNowSheet';
export { DamageReportSheet } from './DamageReportSheet';
export { DepartureTimeSheet } from './DepartureTimeSheet';
export { DigitalCleaningSheet } from './DigitalCleaningSheet';
export { ExpectedArrivalTimeSheet } from './ExpectedArrivalTimeSheet';
export { ICE } from './ICE';
