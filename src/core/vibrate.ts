import { Platform, Vibration } from 'react-native';

/** Vibrates once, for as long as a notification does. */
export const vibrate = () => Vibration.vibrate(Platform.OS === 'android' ? 400 : [1]);
