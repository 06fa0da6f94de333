import { TurboModuleRegistry } from 'react-native';

/**
 * True if this build contains the Firebase services: analytics, crash reports, remote configuration
 * and push notifications. Builds contain them if the settings name the two configuration files.
 */
export const isLinked = TurboModuleRegistry.get('NativeRNFBTurboApp') !== null;
