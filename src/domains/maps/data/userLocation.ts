import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppState } from '@/core/useAppState';
import { location, type Position } from '@/platform/location';
import type { MapRegion } from '@/platform/map';
import { permissions } from '@/platform/permissions';
import { isOutOfBounds } from '../rules/geometry';

/** Minimum distance between two updates of the position, in metres. */
const STEP = 10;

/** Returns the guest's position while the guest is at the park and the app is in the foreground. */
export function useUserLocation({ region }: { region: MapRegion }) {
  const [position, setPosition] = useState<Position>();
  const [isWatching, setIsWatching] = useState(true);
  useAppState({
    onForeground: () => setIsWatching(true),
    onBackground: () => setIsWatching(false),
  });

  const wasAsked = useRef(false);
  const start = useEffectEvent(async (signal: AbortSignal) => {
    // Requests the permission only once per map. The system's dialog moves the app to the
    // background and back, which would otherwise cause the next request.
    if (!wasAsked.current) {
      wasAsked.current = true;
      await permissions.request('location');
    }
    const answers = await Promise.all([
      permissions.check('location'),
      permissions.check('roughLocation'),
    ]);
    if (!answers.includes('granted') || signal.aborted) return;
    const stop = location.watchPosition(STEP, setPosition);
    signal.addEventListener('abort', stop);
  });
  useEffect(() => {
    if (!isWatching) return;
    const watch = new AbortController();
    start(watch.signal).catch(() => {});
    return () => watch.abort();
  }, [isWatching]);

  const isAtPark = position?.latitude && position.longitude && !isOutOfBounds(region, position);
  return isAtPark ? position : undefined;
}
