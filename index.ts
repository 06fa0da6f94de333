// First of all: it loads the code that a screen fetches when it opens.
import '@expo/metro-runtime';
import 'expo';
import { AppRegistry, LogBox } from 'react-native';
import { App } from './src/app/App';
import { Geofence } from './src/domains/device/background';
import { start } from './src/platform/start';
import { surveys } from './src/platform/surveys';

/** The name under which the native projects start the root component. */
const NAME = 'TovemaZovoZid';

surveys.initializeSdk();
// Also wakes the app, without a screen, when a camping guest arrives.
Geofence.listenForEvents();
LogBox.ignoreAllLogs();
AppRegistry.registerComponent(NAME, () => App);
start(NAME);
