export const Balloons = (_: { onEnd(): void }) => null;
