import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, Platform, View } from 'react-native';
import { useAtom } from '@/core/atom';
import { analytics } from '@/platform/reporting';
import { onShake } from '@/platform/shake';
import { snowAtom } from '../data/snow';
import { ParticleRain } from './ParticleRain';
import { ENDLESS } from './particle';
import { Snow } from './Snow';

const mockStop = jest.fn();
jest.mock('@/platform/shake', () => ({ onShake: jest.fn(() => mockStop) }));
const logged = jest.spyOn(analytics, 'logEvent').mockImplementation(() => {});
jest.useFakeTimers();

const dot = { path: 'M0 0h9v9Z', srcWidth: 9, srcHeight: 9 };
const rain = (duration: number) => (
  <ParticleRain
    festivity="valentine"
    svgPaths={[dot]}
    svgColors={['red']}
    numberOfParticles={3}
    speedFactor={10}
    duration={duration}
    delay={100}
  />
);
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const particles = () => screen.root?.queryAll(({ type }) => type === 'RNSVGPath').length ?? 0;

test('shaking the phone starts the particle rain again after it has ended, and endless rain never ends', async () => {
  await render(
    <View>
      {rain(1000)}
      {rain(ENDLESS)}
    </View>,
  );
  expect(particles()).toBe(0);
  await wait(200);
  expect(particles()).toBe(6);
  expect(onShake).not.toHaveBeenCalled();
  await wait(5000);
  expect(particles()).toBe(3);

  await act(async () => jest.mocked(onShake).mock.lastCall?.[0]());
  expect(particles()).toBe(6);
  expect(logged.mock.calls).toEqual([
    ['festivity_interaction', { festivity_name: 'valentine', interaction: 'shake' }],
  ]);
  // Particles are falling now, so the motion sensor must be off. It is off if it has stopped as
  // often as it has started.
  expect(mockStop).toHaveBeenCalledTimes(jest.mocked(onShake).mock.calls.length);
});

const SnowOverTheTabs = () => <Snow isStopped={!useAtom(snowAtom)} />;

test('on Android, snow that was stopped by the wishing tree starts again when the phone is shaken', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await render(<SnowOverTheTabs />);
  await wait(200);
  expect(particles()).toBe(20);
  await act(async () => snowAtom.set(false));
  expect(particles()).toBe(0);
  await act(async () => jest.mocked(onShake).mock.lastCall?.[0]());
  expect(particles()).toBe(20);
});

test('snow above the tabs ends automatically', async () => {
  // Uses a very low screen, because the particles reach its lower edge sooner.
  const lowScreen = { width: 320, height: 100, scale: 2, fontScale: 1 };
  Dimensions.set({ window: lowScreen, screen: lowScreen });
  await render(<Snow />);
  await wait(200);
  expect(particles()).toBe(20);
  await wait(6000);
  expect(particles()).toBe(0);
});
