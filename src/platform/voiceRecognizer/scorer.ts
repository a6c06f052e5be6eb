// The outside service that scores pronunciation. An adapter for another vendor goes here.
import {settings} from '@/platform/settings';
import {transfer} from '../http';
import {getText} from '../remoteConfig';
import type {RecordedFile, SpeechScore} from './types';

const PATIENCE = 30_000;

type Attempt = {
  file: RecordedFile;
  sentence: string;
  locale: string;
  /** The loudest moment, from 0 to 1. */
  peakLevel: number;
};

function accessKey(): string {
  try {
    return JSON.parse(getText('speechModuleConfigs')).speechace.apiKey ?? '';
  } catch {
    return '';
  }
}

/** Rejects when the scorer is away or has heard nothing. `sending` ends the call early. */
export async function score(attempt: Attempt, sending: AbortController): Promise<SpeechScore> {
  const timer = setTimeout(() => sending.abort(), PATIENCE);
  const reply = await transfer({
    url: settings.speechScorer,
    method: 'POST',
    signal: sending.signal,
    // The key travels in the body, since addresses end up in logs.
    body: [
      {name: 'key', value: accessKey()},
      {name: 'text', value: attempt.sentence},
      {name: 'locale', value: attempt.locale},
      {name: 'peakLevel', value: String(attempt.peakLevel)},
      {name: 'audio', ...attempt.file},
    ],
  }).finally(() => clearTimeout(timer));

  const {textScore, error}: SpeechScore & {error?: string} = JSON.parse(reply.text);
  if (!textScore) throw new Error(error ?? `The scorer answered with ${reply.status}`);
  return {textScore};
}
