import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { type DevicePerformance, rateDevice } from './devicePerformance';

interface Rating {
  devicePerformance: DevicePerformance;
  isLowEndDevice: boolean;
}

/** Returns the performance of the device. The value is "high" until the memory has been read. */
export function useDeviceInfo() {
  const [rating, setRating] = useState<Rating>({
    devicePerformance: 'high',
    isLowEndDevice: false,
  });

  useEffect(() => {
    if (Platform.OS !== 'android') return;
    deviceInfo.getMaxMemory().then(
      memory => {
        const found = memory !== null && rateDevice(deviceInfo.systemVersion, memory);
        // Most phones are rated "high" already. Setting the state only for others saves a render of
        // each list and header.
        if (found && found.devicePerformance !== 'high') setRating(found);
      },
      () => {},
    );
  }, []);

  return { ...rating, isTablet: deviceInfo.isTablet() };
}
