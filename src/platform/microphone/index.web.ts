import { simulate } from '../simulatedDevice';
import { listenersTo } from '../simulatedDevice/listeners';
import type { Listen } from './types';

const BUFFER = 4096;
/** Milliseconds between two buffers, as on a phone. */
const INTERVAL = 93;
const FULL = 2 ** 15 - 1;

let breathEnds = 0;
simulate({
  /** Somebody blows into the microphone. */
  blow(milliseconds = 2000) {
    breathEnds = performance.now() + milliseconds;
  },
});

const ears = listenersTo('microphone');

/** The computer's own microphone, where it has one and the browser lets it through. */
async function openMicrophone() {
  // What is made for speech takes a breath for noise.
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
