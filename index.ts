// These two imports have to be first, because they prepare the runtime. For example, `expo`
// installs the function that loads modules for `import()`.
import '@expo/metro-runtime';
import 'expo';
import { AppRegistry, LogBox } from 'react-native';
import { App } from './src/app/App';
import { Geofence } from './src/domains/device/background';
import { start } from './src/platform/start';
import { surveys } from './src/platform/surveys';

/** Name of the root component in the native projects. */
const NAME = 'TovemaZovoZid';

surveys.initializeSdk();
// The phone wakes the closed app when a camping guest arrives at the park. No screen exists then,
// so the app starts to listen for this event here.
Geofence.listenForEvents();
LogBox.ignoreAllLogs();
AppRegistry.registerComponent(NAME, () => App);
start(NAME);
