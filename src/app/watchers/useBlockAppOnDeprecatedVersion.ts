import { useEffect, useState } from 'react';
import { currentBuildSupported } from '@/core/appVersion';
import { remoteConfig } from '@/platform/remoteConfig';
import { guardBuild } from './rules/guards';
import { useGuard } from './useGuard';

/** Stops a build that is below the operator's minimum, also when the minimum arrives later. */
export function useBlockAppOnDeprecatedVersion() {
  const [activations, setActivations] = useState(0);
  useEffect(() => remoteConfig.onActivated(() => setActivations(count => count + 1)), []);
  useGuard(routes => guardBuild(routes, currentBuildSupported({})), activations);
}
