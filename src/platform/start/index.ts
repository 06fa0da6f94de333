import * as SplashScreen from 'expo-splash-screen';

/**
 * A phone starts the registered component by itself, behind the splash picture. Without these
 * calls the picture would go with the first view, which is empty.
 */
export function start(_name: string) {
  void SplashScreen.preventAutoHideAsync();
  SplashScreen.setOptions({ fade: true, duration: 300 });
}
