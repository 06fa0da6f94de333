export { LockAccessTimesProvider } from './data/accessTimes';
export { useDetermineActiveKey } from './data/activeKey';
export { SaltoContextProvider, useSalto, useSaltoUpdater } from './data/keyStore';
export { SaltoKS } from './data/saltoKS';
export { useKeyStatus } from './data/status';
export { useKeyScreens } from './routes';
export { decrypt } from './rules/keyShareLink';
export { type KeyMap, restoreKeys } from './rules/restoreKeys';
export { KeyScreen, KeyTab, SaltoLoginWebview } from './screens';
