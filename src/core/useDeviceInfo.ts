import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { type DevicePerformance, rateDevice } from './devicePerformance';

interface Rating {
  devicePerformance: DevicePerformance;
  isLowEndDevice: boolean;
}

/**
 * Returns how fast the device is, and whether it is a tablet. The performance is always "high" on
 * iOS, and on Android until the phone has reported the size of its memory.
 */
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
        // The state is "high" at first, so only slower phones have to change it. On fast phones,
        // this saves a render of each list and header.
        if (found && found.devicePerformance !== 'high') setRating(found);
      },
      () => {},
    );
  }, []);

  return { ...rating, isTablet: deviceInfo.isTablet() };
}
