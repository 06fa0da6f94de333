import { onShake } from '.';

const mockMeasurements = new Set<(force: object) => void>();
jest.mock('expo-sensors', () => ({
  Accelerometer: {
    setUpdateInterval() {},
    addListener(listener: (force: object) => void) {
      mockMeasurements.add(listener);
      return { remove: () => mockMeasurements.delete(listener) };
    },
  },
}));

const shake = () => {
  for (let move = 0; move < 3; move++) {
    for (const measure of mockMeasurements) measure({ x: 3, y: 0, z: 0 });
  }
};

test('stops the shared sensor when the last listener is removed', () => {
  for (let hunt = 1; hunt <= 2; hunt++) {
    const heard = jest.fn();
    const stops = ['rain', 'eggs'].map(name => onShake(() => heard(name)));
    expect(mockMeasurements.size).toBe(1);
    shake();
    expect(heard).toHaveBeenCalledTimes(2);
    for (const stop of stops) stop();
    expect(mockMeasurements.size).toBe(0);
  }
});
