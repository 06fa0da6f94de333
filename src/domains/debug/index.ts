export { useShakeScenarioSimulator } from './data/scenarioSimulator';
export { useDebugScreens } from './routes';
export { DebugMenu } from './screens';
