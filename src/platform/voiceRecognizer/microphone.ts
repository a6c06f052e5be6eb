/*
 * Records speech on a device through expo-audio. Recording first switches the sound mode, then
 * prepares and starts a recorder, and hands back a level reader and a stop that yields the file. A
 * failed start and a stop both end by giving back the recorder and the sound mode.
 */
import {
  AudioModule,
  getRecordingPermissionsAsync,
  RecordingPresets,
  requestRecordingPermissionsAsync,
} from 'expo-audio';
import {Platform} from 'react-native';
import {allowRecording} from '../audio/soundMode';
import type {Microphone} from './types';

const {android, ios, extension} = RecordingPresets.HIGH_QUALITY;

/** Speech needs no more than this, and it is sent over a weak connection. */
const OPTIONS = {
  extension,
  sampleRate: 16_000,
  numberOfChannels: 1,
  bitRate: 32_000,
  isMeteringEnabled: true,
  ...(Platform.OS === 'ios' ? ios : android),
};

const SILENCE_IN_DECIBELS = -160;

export const microphone: Microphone = {
  isAvailable: () => true,
  ask: async () => (await requestRecordingPermissionsAsync()).granted,
  isAllowed: async () => (await getRecordingPermissionsAsync()).granted,

  async record() {
    const close = () => allowRecording(false).catch(() => {});
    const recorder = await allowRecording(true)
      .then(() => new AudioModule.AudioRecorder(OPTIONS))
      .catch(error => {
        // There is no recorder to release yet, so only the sound mode is put back.
        close();
        throw error;
      });
    const release = () => {
      recorder.release();
      close();
    };
    try {
      await recorder.prepareToRecordAsync();
      recorder.record();
    } catch (error) {
      release();
      throw error;
    }
    return {
      // Decibels become a share of full loudness: -20 gives 10 ** -1 = 0.1, and a missing reading
      // gives 10 ** -8, next to nothing.
      level: () => 10 ** ((recorder.getStatus().metering ?? SILENCE_IN_DECIBELS) / 20),
      async stop() {
        try {
          await recorder.stop();
          if (!recorder.uri) throw new Error('Nothing was recorded');
          return {uri: recorder.uri, fileName: `attempt${extension}`, type: 'audio/mp4'};
        } finally {
          release();
        }
      },
    };
  },
};
