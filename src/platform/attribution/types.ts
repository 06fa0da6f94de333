/** Result of the attribution service for a link that has opened the app. */
export interface AttributionResult {
  deepLinkStatus: string;
  data: {
    link?: string;
    /** Code of a camping pitch, from the link in its QR code. */
    details?: string;
  };
}

/**
 * Starts the attribution service. The listener is called for each of its links. Returns a function
 * that removes the listener.
 */
export type StartAttribution = (
  iosAppId: string,
  listener: (result: AttributionResult) => void,
) => () => void;
