import { AppRegistry } from 'react-native';

export const start = (name: string) =>
  AppRegistry.runApplication(name, {
    initialProps: {},
    rootTag: document.getElementById('root') as never,
  });
