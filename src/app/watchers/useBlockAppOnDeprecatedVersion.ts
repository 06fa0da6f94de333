import { useEffect, useState } from 'react';
import { currentBuildSupported } from '@/core/appVersion';
import { remoteConfig } from '@/platform/remoteConfig';
import { guardBuild } from './rules/guards';
import { useGuard } from './useGuard';

/**
 * Blocks the app if its version is no longer supported. It checks this at the start and whenever
 * the remote configuration changes.
 */
export function useBlockAppOnDeprecatedVersion() {
  const [activations, setActivations] = useState(0);
  useEffect(() => remoteConfig.onActivated(() => setActivations(count => count + 1)), []);
  useGuard(routes => guardBuild(routes, currentBuildSupported({})), activations);
}
