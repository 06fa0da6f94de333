export { useKeyListItems } from './components/useKeyListItems';
export { LockAccessTimesProvider } from './data/accessTimes';
export { useDetermineActiveKey } from './data/activeKey';
export { SaltoContextProvider, useSalto, useSaltoUpdater } from './data/keyStore';
export { SaltoKS } from './data/saltoKS';
export { useKeyStatus } from './data/status';
export { KeyScreen, KeyTab, SaltoLoginWebview, useKeyScreens } from './routes';
export { decrypt } from './rules/keyShareLink';
