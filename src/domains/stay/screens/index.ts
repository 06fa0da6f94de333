/** The domain's screens, sheets and banners, fetched together when the first of them shows. */
export { Launcher } from '../components/Launcher';
export { CheckinConfirmation } from './CheckinConfirmation';
export { CheckinNowSheet } from './CheckinNowSheet';
export { CheckoutNowConfirmation } from './CheckoutNowConfirmation';
export { CheckoutNowSheet } from './CheckoutNowSheet';
export { DamageReportSheet } from './DamageReportSheet';
export { DepartureTimeSheet } from './DepartureTimeSheet';
export { DigitalCleaningSheet } from './DigitalCleaningSheet';
export { ExpectedArrivalTimeSheet } from './ExpectedArrivalTimeSheet';
export { ICE } from './ICE';
