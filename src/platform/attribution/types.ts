/**
 * Report of the attribution service about a link that has opened the app. For example, the QR codes
 * on camping pitches contain such links.
 */
export interface AttributionResult {
  deepLinkStatus: string;
  data: {
    link?: string;
    /** Code of a camping pitch, if the guest has scanned the QR code of a pitch. */
    details?: string;
  };
}

/**
 * Starts the attribution service, and calls the listener for each link that the service reports.
 * Returns a function that removes the listener.
 */
export type StartAttribution = (
  iosAppId: string,
  listener: (result: AttributionResult) => void,
) => () => void;
