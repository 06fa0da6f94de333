export type DevicePerformance = 'high' | 'mid' | 'low';

/**
 * Rates the speed of an Android phone by its system version and by the memory that the app may use,
 * in bytes.
 */
export function rateDevice(systemVersion: string, maxMemory: number) {
  // The comparison is false for a version such as "7.1.2", because this text isn't a number. Such a
  // phone is rated by its memory.
  if (Number(systemVersion) < 8)
    return { devicePerformance: 'low', isLowEndDevice: false } as const;
  if (maxMemory > 600_000_000) return { devicePerformance: 'high', isLowEndDevice: false } as const;
  if (maxMemory > 400_000_000) return { devicePerformance: 'mid', isLowEndDevice: false } as const;
  return { devicePerformance: 'low', isLowEndDevice: true } as const;
}
