import { TurboModuleRegistry } from 'react-native';

/**
 * Whether this build holds the operator's services: analytics, crash reports, remote configuration
 * and push notices. It does where the settings name their two files.
 */
export const isLinked = TurboModuleRegistry.get('NativeRNFBTurboApp') !== null;
