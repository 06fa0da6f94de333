import '@/ui/lateModules';

export { Compass } from './Compass';
export { CoordinateViewMap } from './CoordinateViewMap';
export { DebugMenu } from './DebugMenu';
export { DebugShakePopup } from './DebugShakePopup';
export { MyMasonryList } from './MyMasonryList';
export { ScenarioSimulator } from './ScenarioSimulator';
