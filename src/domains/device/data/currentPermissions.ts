import { useEffect, useEffectEvent, useState } from 'react';
import { useAppState } from '@/core/useAppState';
import { useCurrentPark } from '@/records/currentPark';
import { useGetPark } from '@/records/park';
import { useGetPitch } from '@/records/pitch';
import { checksInByLocation } from '../arrival/geofence';
import {
  getRequiredLevel,
  isEnough,
  type LocationPermissionLevel,
} from '../rules/locationPermission';
import { usePermissions } from './permissions';

/**
 * Returns the location permission that the guest has granted, and the one that the check-in on
 * arrival or the park's map needs.
 */
export function useCurrentPermissions() {
  const { isLocationEnabled, getLocationPermissions, setLocationUserProperty } = usePermissions();
  const { data: pitch } = useGetPitch();
  const { data: park } = useGetPark({ parkCodeOverride: useCurrentPark().parkCode });
  const [currentServicesEnabled, setServicesEnabled] = useState(true);
  const [currentPermission, setPermission] = useState<LocationPermissionLevel>();

  const read = () => {
    const report = () => setLocationUserProperty();
    isLocationEnabled().then(setServicesEnabled).then(report).catch(console.log);
    getLocationPermissions().then(setPermission).then(report).catch(console.log);
  };
  const readFirst = useEffectEvent(read);
  useEffect(() => readFirst(), []);
  useAppState({ onForeground: read });

  const requiredPermission = getRequiredLevel(
    checksInByLocation && pitch?.featuresEnabled?.checkIn?.geofence === true,
    park?.interactiveMapEnabled === true,
  );
  return {
    /** Undefined until the phone has returned the permission. */
    currentPermission,
    currentServicesEnabled,
    requiredPermission,
    hasRequiredPermission: isEnough(requiredPermission, currentPermission),
  };
}
