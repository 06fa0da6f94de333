export { useKeyListItems } from './components/useKeyListItems';
export { LockAccessTimesProvider } from './data/accessTimes';
export { useDetermineActiveKey } from './data/activeKey';
export { DoorsProvider } from './data/doors';
export { SaltoContextProvider, useSalto, useSaltoUpdater } from './data/SaltoContextProvider';
export { SaltoKS } from './data/saltoKS';
export { useHideKeyAfterLogin, useKeyStatus, useKeyTabShown } from './data/status';
export { KeyScreen, KeyTab, readKeyShare, SaltoLoginWebview, useKeyScreens } from './routes';
