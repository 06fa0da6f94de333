import { createContext, type ReactNode, useContext, useMemo, useRef } from 'react';
import { useCulture } from '@/i18n/CultureProvider';
import type { Sound } from '@/platform/sound';

export interface SoundEntry {
  /** Its name in the set that is loaded. */
  sound: string;
  /** From 0 to 1. */
  volume: number;
  /** Milliseconds. */
  delay?: number;
}

interface PlayRequest {
  sounds?: SoundEntry[];
  /** Plays one of them. */
  chooseRandom?: boolean;
}

/** Milliseconds after which a sound that failed gets its second and last chance. */
const RETRY_DELAY = 2000;

export const SoundContext = createContext({
  play: (_request: PlayRequest) => {},
  loadSounds: (_setName: string) => {},
});

export function useSound() {
  const { play } = useContext(SoundContext);
  return { play };
}

/** Plays the sounds of the celebrations. What is not loaded is passed over in silence. */
export function SoundProvider({ children }: { children: ReactNode }) {
  const { languageCode = 'en' } = useCulture();
  const loaded = useRef<Record<string, Sound>>({});
  /** By language. A phone holds a player for each sound, until the app ends. */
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
