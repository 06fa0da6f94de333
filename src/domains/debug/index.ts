export { useShakeMapConfigurator } from './data/mapConfigurator';
export { useShakeScenarioSimulator } from './data/scenarioSimulator';
export { DebugMenu, useDebugScreens } from './routes';
