export type DevicePerformance = 'high' | 'mid' | 'low';

/** What an Android phone can be asked to draw, from its version and the bytes that it grants. */
export function rateDevice(systemVersion: string, maxMemory: number) {
  // "7.1.2" is no number and so never below 8: the memory decides.
  if (Number(systemVersion) < 8)
    return { devicePerformance: 'low', isLowEndDevice: false } as const;
  if (maxMemory > 600_000_000) return { devicePerformance: 'high', isLowEndDevice: false } as const;
  if (maxMemory > 400_000_000) return { devicePerformance: 'mid', isLowEndDevice: false } as const;
  return { devicePerformance: 'low', isLowEndDevice: true } as const;
}
