/** What the attribution service makes of a link that opened the app. */
export interface AttributionResult {
  deepLinkStatus: string;
  data: {
    link?: string;
    /** The code of a camping pitch. */
    details?: string;
  };
}

/** Starts the service, once. From then on `listener` hears of its links. */
export type StartAttribution = (
  iosAppId: string,
  listener: (result: AttributionResult) => void,
) => () => void;
