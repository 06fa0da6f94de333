/**
 * Returns whether version `a` is newer than `b`. Compares major, minor and patch numbers. The
 * result is true without `b`, and false if only `a` is missing.
 */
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

/**
 * Returns the build number. Android's build numbers can contain the extra digits "6000", which are
 * removed: "6000123" is build 123.
 */
export const readBuildNumber = (text: string, isAndroid: boolean) =>
  Number.parseInt(isAndroid ? text.replace('6000', '') : text, 10);

/**
 * Returns whether the build has at least the minimum number. Numbers below 2 mean that the build or
 * the minimum is unknown. The build then counts as supported.
 */
export const buildIsSupported = (build: number, minimum: number) =>
  !(build >= 2) || !(minimum >= 2) || build >= minimum;
