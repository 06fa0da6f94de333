import { Platform, Vibration } from 'react-native';

/**
 * Vibrates once, on Android for 400 ms. On iOS, the duration is fixed, and `[1]` is only a delay of
 * 1 ms before the vibration.
 */
export const vibrate = () => Vibration.vibrate(Platform.OS === 'android' ? 400 : [1]);
