import { useEffect, useState } from 'react';
import { now } from '@/core/clock';
import { metresBetween } from '@/core/distance';
import { getFormattedTime } from '@/i18n/dates';
import { location, type Position } from '@/platform/location';
import { permissions } from '@/platform/permissions';
import { bearing } from '../rules/compass';

interface Place {
  latitude: number;
  longitude: number;
}

/**
 * Returns the direction and the distance from the phone to the given coordinates. Both are updated
 * when the phone moves.
 */
export function useWayTo({ latitude, longitude }: Place) {
  const [found, setFound] = useState<{ position: Position; time: string }>();

  useEffect(() => {
    let stop = () => {};
    let isOver = false;
    const watch = () => {
      if (isOver) return;
      stop = location.watchPosition(0, position =>
        setFound({ position, time: getFormattedTime(now()) }),
      );
    };
    permissions.request('location').then(watch, watch);
    return () => {
      isOver = true;
      stop();
    };
  }, []);

  if (!found) return { degrees: 0, metres: 0, lines: ['no destination yet'] };
  const { position, time } = found;
  const degrees = bearing(position.latitude, position.longitude, latitude, longitude);
  const metres = metresBetween(position, { latitude, longitude });
  return {
    degrees,
    metres,
    lines: [
      `head ${Math.round(degrees)} degrees to destination. distance: ${Math.round(metres)} m`,
      `current location accuracy: ${Math.round(position.accuracy ?? 0)} m`,
      `location updated at ${time}`,
    ],
  };
}
