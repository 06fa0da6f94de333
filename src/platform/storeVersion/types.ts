/** Returns the latest version of the app in the store. Rejects if the store doesn’t respond. */
export type GetStoreVersion = (app: { iosAppId: string; android: string }) => Promise<string>;
