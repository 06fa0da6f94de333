import { createContext, type ReactNode, useContext, useMemo, useRef } from 'react';
import { useCulture } from '@/i18n/CultureProvider';
import type { Sound } from '@/platform/sound';

export interface SoundEntry {
  /** Name of the sound in the loaded set. */
  sound: string;
  /** Volume, from 0 to 1. */
  volume: number;
  /** Delay before the sound starts, in milliseconds. */
  delay?: number;
}

interface PlayRequest {
  sounds?: SoundEntry[];
  /** Plays only one of the sounds, selected at random. */
  chooseRandom?: boolean;
}

/** Delay before the only retry of a sound that couldn’t be played, in milliseconds. */
const RETRY_DELAY = 2000;

export const SoundContext = createContext({
  play: (_request: PlayRequest) => {},
  loadSounds: (_setName: string) => {},
});

export function useSound() {
  const { play } = useContext(SoundContext);
  return { play };
}

/**
 * Provides functions that load and play the sounds of the celebrations. Playing a sound that isn’t
 * loaded does nothing.
 */
export function SoundProvider({ children }: { children: ReactNode }) {
  const { languageCode = 'en' } = useCulture();
  const loaded = useRef<Record<string, Sound>>({});
  /** Loaded sounds by language. They stay in memory until the app is closed. */
  const sets = useRef<Record<string, Record<string, Sound>>>({});

  const value = useMemo(() => {
    function playEntry(entry: SoundEntry, isSecondAttempt = false) {
      const sound = loaded.current[entry.sound];
      if (!sound?.isLoaded()) return;
      const retry = () => setTimeout(() => playEntry(entry, true), RETRY_DELAY);
      sound.prepare(entry.volume);
      setTimeout(() => sound.play(() => isSecondAttempt || retry()), entry.delay ?? 0);
    }
    return {
      play({ sounds = [], chooseRandom = false }: PlayRequest) {
        const chosen = Math.floor(Math.random() * sounds.length);
        for (const entry of chooseRandom ? sounds.slice(chosen, chosen + 1) : sounds) {
          playEntry(entry);
        }
      },
      loadSounds(setName: string) {
        if (setName !== 'birthday') return;
        import('./birthdaySounds').then(
          ({ loadBirthdaySounds }) => {
            sets.current[languageCode] ??= loadBirthdaySounds(languageCode);
            loaded.current = sets.current[languageCode];
          },
          () => {},
        );
      },
    };
  }, [languageCode]);

  return <SoundContext.Provider value={value}>{children}</SoundContext.Provider>;
}
