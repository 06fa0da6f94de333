import * as SplashScreen from 'expo-splash-screen';
import type { Splash } from './types';

void SplashScreen.preventAutoHideAsync();
SplashScreen.setOptions({ fade: true, duration: 300 });

export const splash: Splash = { hide: () => SplashScreen.hide() };
