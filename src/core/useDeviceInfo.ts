import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { type DevicePerformance, rateDevice } from './devicePerformance';

interface Rating {
  devicePerformance: DevicePerformance;
  isLowEndDevice: boolean;
}

/** "high" until the check is through. */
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
        // Every list and header asks; on most phones none of them has to draw again.
        if (found && found.devicePerformance !== 'high') setRating(found);
      },
      () => {},
    );
  }, []);

  return { ...rating, isTablet: deviceInfo.isTablet() };
}
