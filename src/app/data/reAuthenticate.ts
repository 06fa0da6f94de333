import { createContext, useContext } from 'react';

/** Leads a guest whose sign-in is no longer accepted to the screen that renews it. */
export const ReAuthenticateContext = createContext(() => {});
export const useReAuthenticate = () => useContext(ReAuthenticateContext);
