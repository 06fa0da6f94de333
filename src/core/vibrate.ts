import { Platform, Vibration } from 'react-native';

/** Vibrates once, as long as for a notification. */
export const vibrate = () => Vibration.vibrate(Platform.OS === 'android' ? 400 : [1]);
