import { Platform, Vibration } from 'react-native';

/** Once, for as long as the phone takes for a notice. */
export const vibrate = () => Vibration.vibrate(Platform.OS === 'android' ? 400 : [1]);
