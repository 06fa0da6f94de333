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
    // Stopping the stream before it has started would have no effect, and the microphone would stay
    // on.
    await started;
    stream.stop();
    stream.release();
    // iOS plays no sound while the app records. This allows sounds again.
    await setAudioModeAsync({ playsInSilentMode: true });
  };
  return () => {
    hearing.remove();
    stop().catch(ignore);
  };
};
