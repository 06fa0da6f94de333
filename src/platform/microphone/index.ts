import { requireNativeModule } from 'expo';
import { type NativeAudioModule, setAudioModeAsync } from 'expo-audio';
import type { Listen } from './types';

const format = { sampleRate: 44_100, channels: 1, encoding: 'int16' };
const ignore = () => {};

export const listen: Listen = onSamples => {
  const { AudioStream } = requireNativeModule<NativeAudioModule>('ExpoAudio');
  const stream = new AudioStream(format);
  const hearing = stream.addListener('audioStreamBuffer', ({ data }) =>
    onSamples(new Int16Array(data)),
  );
  const started = stream.start().catch(ignore);
  const stop = async () => {
    // Waits until the stream has started. Stopping it earlier would have no effect, and the
    // microphone would stay on.
    await started;
    stream.stop();
    stream.release();
    // Allows the app to play sounds again, because iOS blocks them while the app records.
    await setAudioModeAsync({ playsInSilentMode: true });
  };
  return () => {
    hearing.remove();
    stop().catch(ignore);
  };
};
