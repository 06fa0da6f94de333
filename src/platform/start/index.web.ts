import { AppRegistry } from 'react-native';
import { addFonts } from './fonts';

export function start(name: string) {
  addFonts();
  AppRegistry.runApplication(name, {
    initialProps: {},
    rootTag: document.getElementById('root') as never,
  });
}
