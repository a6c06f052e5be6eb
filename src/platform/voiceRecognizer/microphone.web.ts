import {writeBlob} from '../files/blobs';
import type {Microphone} from './types';

/** Each recording takes the place of the one before, so that they don't pile up in memory. */
const PATH = '/recordings/attempt';
/** The samples that a level is read from: a sixth of a second, longer than between two readings. */
const SAMPLES = 8192;

const openStream = () => navigator.mediaDevices.getUserMedia({audio: true});

function closeStream(stream: MediaStream) {
  for (const track of stream.getTracks()) track.stop();
}

/** Not every browser tells what it allows, so the last answer is kept. */
let isAllowed = false;

export const microphone: Microphone = {
  isAvailable: () => Boolean(navigator.mediaDevices) && typeof MediaRecorder === 'function',

  async ask() {
    try {
      closeStream(await openStream());
      isAllowed = true;
    } catch {
      isAllowed = false;
    }
    return isAllowed;
  },

  isAllowed: async () => isAllowed,

  async record() {
    const stream = await openStream();
    const recorder = new MediaRecorder(stream);
    const chunks: Blob[] = [];
    recorder.ondataavailable = ({data}) => chunks.push(data);
    const stopped = new Promise(resolve => recorder.addEventListener('stop', resolve));
    recorder.start();

    const context = new AudioContext();
    const meter = new AnalyserNode(context, {fftSize: SAMPLES});
    context.createMediaStreamSource(stream).connect(meter);
    const samples = new Float32Array(SAMPLES);

    return {
      level() {
        meter.getFloatTimeDomainData(samples);
        return samples.reduce((loudest, sample) => Math.max(loudest, Math.abs(sample)), 0);
      },
      async stop() {
        const type = recorder.mimeType.split(';')[0] || 'audio/webm';
        recorder.stop();
        closeStream(stream);
        context.close().catch(() => {});
        await stopped;
        writeBlob(PATH, new Blob(chunks, {type}));
        return {uri: PATH, fileName: `attempt.${type.split('/')[1]}`, type};
      },
    };
  },
};
