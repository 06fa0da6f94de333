// First of all: it loads the code that a screen fetches when it opens.
import '@expo/metro-runtime';
import 'expo';
import { AppRegistry } from 'react-native';
import { App } from './src/app/App';
import { start } from './src/platform/start';

/** The name under which the native projects start the root component. */
const NAME = 'TovemaZovoZid';

AppRegistry.registerComponent(NAME, () => App);
start(NAME);
