export { useShakeScenarioSimulator } from './data/scenarioSimulator';
export { Compass, CoordinateViewMap, DebugMenu, MyMasonryList } from './screens';
