export { useShakeScenarioSimulator } from './data/scenarioSimulator';
export { Compass, CoordinateViewMap, MyMasonryList } from './screens';
