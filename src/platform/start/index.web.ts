import { AppRegistry } from 'react-native';
import { simulate } from '../simulatedDevice';
import { addFonts } from './fonts';

export function start(name: string) {
  addFonts();
  const app: unknown = AppRegistry.runApplication(name, {
    initialProps: {},
    rootTag: document.getElementById('root') as never,
  });
  simulate({ close: () => (app as { unmount(): void }).unmount() });
}
