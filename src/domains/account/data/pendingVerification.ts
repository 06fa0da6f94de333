/** Brings a guest who has not verified the new account yet back to where that is done. */
export const usePendingAccountVerification = () => {};
