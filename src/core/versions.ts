/** Whether version `a` is newer than `b`: by major, minor and patch, as numbers. */
export function versionIsGreaterThan(a?: string | null, b?: string | null): boolean {
  if (!b) return true;
  if (!a) return false;
  const read = (version: string) => {
    const parts = version.split('.').map(part => Number(part) || 0);
    return [parts[0] ?? 0, parts[1] ?? 0, parts[2] ?? 0] as const;
  };
  const [left, right] = [read(a), read(b)];
  const level = left.findIndex((part, index) => part !== right[index]);
  return level >= 0 && (left[level] ?? 0) > (right[level] ?? 0);
}

/** Android's build numbers carry a "6000" that does not count. */
export const readBuildNumber = (text: string, isAndroid: boolean) =>
  Number.parseInt(isAndroid ? text.replace('6000', '') : text, 10);

/** 0 and 1 mean nothing, neither as the build nor as the minimum. */
export const buildIsSupported = (build: number, minimum: number) =>
  !(build >= 2) || !(minimum >= 2) || build >= minimum;
