/** Result of the attribution service for a link that has opened the app. */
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
