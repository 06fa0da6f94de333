/** The app's latest version in the store. Rejects when the store gives no answer. */
export type GetStoreVersion = (app: { iosAppId: string; android: string }) => Promise<string>;
