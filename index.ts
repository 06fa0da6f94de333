// Has to be the first import, because it loads the modules of lazy-loaded screens.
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
// Listens for geofence events before any screen exists, because the phone wakes the closed app when
// a camping guest arrives.
Geofence.listenForEvents();
LogBox.ignoreAllLogs();
AppRegistry.registerComponent(NAME, () => App);
start(NAME);
