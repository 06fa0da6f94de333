import { act, render } from '@testing-library/react-native';
import { useContext } from 'react';
import { useCulture } from '@/i18n/CultureProvider';
import type { Sound } from '@/platform/sound';
import { loadBirthdaySounds } from './birthdaySounds';
import { SoundContext, SoundProvider } from './sounds';

jest.mock('@/i18n/CultureProvider', () => ({ useCulture: jest.fn() }));
jest.mock('./birthdaySounds', () => ({ loadBirthdaySounds: jest.fn() }));

let sounds: typeof SoundContext extends React.Context<infer Value> ? Value : never;
/** Calls to the sound adapter, such as "prepare cheering 0.2", where 0.2 is the volume. */
let calls: string[];
let isLoaded: boolean;
let isBroken: boolean;

function Listener() {
  sounds = useContext(SoundContext);
  return null;
}

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const load = async (setName = 'birthday') => {
  sounds.loadSounds(setName);
  await wait(0);
};

beforeEach(async () => {
  jest.useFakeTimers();
  [calls, isLoaded, isBroken] = [[], true, false];
  jest.mocked(useCulture).mockReturnValue({ languageCode: 'da' } as ReturnType<typeof useCulture>);
  const make = (name: string): Sound => ({
    isLoaded: () => isLoaded,
    prepare: volume => void calls.push(`prepare ${name} ${volume}`),
    play(onFailed) {
      calls.push(`play ${name}`);
      if (isBroken) onFailed();
    },
  });
  jest.mocked(loadBirthdaySounds).mockImplementation(language => ({
    cheering: make('cheering'),
    congrats: make(`congrats_${language}`),
    clapping: make('clapping'),
    popA: make('popA'),
    popB: make('popB'),
    popC: make('popC'),
    cakeFalling: make('cakeFalling'),
    cakeShplut: make('cakeShplut'),
  }));
  await render(
    <SoundProvider>
      <Listener />
    </SoundProvider>,
  );
});
afterEach(() => jest.useRealTimers());

const cheering = { sound: 'cheering', volume: 0.2, delay: 500 };
const congrats = { sound: 'congrats', volume: 0.5, delay: 2500 };

test('plays each sound after its own delay, in the guest’s language', async () => {
  await load();
  sounds.play({ sounds: [cheering, congrats] });
  expect(calls).toEqual(['prepare cheering 0.2', 'prepare congrats_da 0.5']);
  await wait(500);
  expect(calls.at(-1)).toBe('play cheering');
  await wait(1999);
  expect(calls).toHaveLength(3);
  await wait(1);
  expect(calls.at(-1)).toBe('play congrats_da');
});

test('creates the sounds of a language only once', async () => {
  jest.mocked(loadBirthdaySounds).mockClear();
  await load();
  await load();
  expect(loadBirthdaySounds).toHaveBeenCalledTimes(1);
});

test('skips a sound that isn’t loaded', async () => {
  sounds.play({ sounds: [cheering] });
  await load('wedding');
  sounds.play({ sounds: [cheering] });
  await load();
  isLoaded = false;
  sounds.play({ sounds: [cheering] });
  isLoaded = true;
  sounds.play({ sounds: [{ sound: 'trumpet', volume: 1 }] });
  sounds.play({});
  await wait(9999);
  expect(calls).toEqual([]);
});

test('plays a random one of several sounds', async () => {
  await load();
  const pops = ['popA', 'popB', 'popC'].map(sound => ({ sound, volume: 0.5 }));
  const played = new Set<string>();
  for (let i = 0; i < 60; i++) {
    calls = [];
    sounds.play({ sounds: pops, chooseRandom: true });
    await wait(0);
    expect(calls).toHaveLength(2);
    played.add(calls[1] ?? '');
  }
  expect(played.size).toBe(3);
});

test('retries a sound once when it can’t be played', async () => {
  await load();
  isBroken = true;
  sounds.play({ sounds: [{ sound: 'clapping', volume: 1 }] });
  await wait(1999);
  expect(calls).toEqual(['prepare clapping 1', 'play clapping']);
  await wait(9999);
  expect(calls).toHaveLength(4);
});
