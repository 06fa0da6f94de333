import { simulate } from '../simulatedDevice';
import { listenersTo } from '../simulatedDevice/listeners';
import type { Listen } from './types';

const BUFFER = 4096;
/**
 * Time between two calls of the listener, in milliseconds. The microphone of a phone has the same
 * interval.
 */
const INTERVAL = 93;
const FULL = 2 ** 15 - 1;

let breathEnds = 0;
simulate({
  /** Lets a tester blow out the candles of the birthday cake without a microphone. */
  blow(milliseconds = 2000) {
    breathEnds = performance.now() + milliseconds;
  },
});

const ears = listenersTo('microphone');

/** Opens the computer’s microphone. Rejects if there is none or the browser denies access. */
async function openMicrophone() {
  // Turns off the browser’s audio filters, because they would remove the sound of blowing as noise.
  const audio = { echoCancellation: false, noiseSuppression: false, autoGainControl: false };
  const stream = await navigator.mediaDevices.getUserMedia({ audio });
  const context = new AudioContext();
  const analyser = new AnalyserNode(context, { fftSize: BUFFER });
  context.createMediaStreamSource(stream).connect(analyser);
  return {
    read(samples: Float32Array<ArrayBuffer>) {
      analyser.getFloatTimeDomainData(samples);
    },
    close() {
      for (const track of stream.getTracks()) track.stop();
      void context.close();
    },
  };
}

export const listen: Listen = onSamples => {
  let isOpen = true;
  ears.add(onSamples);
  let microphone: Awaited<ReturnType<typeof openMicrophone>> | undefined;
  const opened = (found: typeof microphone) => {
    microphone = found;
    if (!isOpen) microphone?.close();
  };
  openMicrophone().then(opened, () => {});

  const samples = new Float32Array(BUFFER);
  const timer = setInterval(() => {
    samples.fill(0);
    microphone?.read(samples);
    const isBlown = performance.now() < breathEnds;
    onSamples(samples.map(sample => FULL * (isBlown ? Math.random() - 0.5 : sample)));
  }, INTERVAL);
  return () => {
    isOpen = false;
    ears.delete(onSamples);
    clearInterval(timer);
    microphone?.close();
  };
};
