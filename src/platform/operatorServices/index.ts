import { TurboModuleRegistry } from 'react-native';

/**
 * True if this build contains the Firebase services: analytics, crash reports, remote configuration
 * and push notifications. A build contains them if its settings name Firebase’s two configuration
 * files.
 */
export const isLinked = TurboModuleRegistry.get('NativeRNFBTurboApp') !== null;
