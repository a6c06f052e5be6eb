/** Every score goes from 0 to 100. */
type Scored = {qualityScore?: number | null};

export type SyllableScore = Scored & {letters?: string | null};

export type PhoneScore = Scored & {
  /** A key of IPA. */
  phone?: string | null;
  /** The phone that the learner came closest to. */
  soundMostLike?: string | null;
};

export type WordScore = Scored & {
  word?: string | null;
  syllableScoreList?: SyllableScore[] | null;
  phoneScoreList?: PhoneScore[] | null;
};

export type TextScore = Scored & {text?: string | null; wordScoreList?: WordScore[] | null};

export type SpeechScore = {textScore?: TextScore | null};

/** One spoken attempt: where its recording lies, and how it was scored. */
export type SpeechScoreResult = {filePath: string; response: SpeechScore};

export type RecognizerState = 'NONE' | 'RECORDING' | 'RECOGNIZING';

export type RecognizerStartOptions = {
  locale: string;
  RECOGNIZER_ENGINE: string;
  EXTRA_LANGUAGE_MODEL: string;
  EXTRA_MAX_RESULTS: number;
  EXTRA_PARTIAL_RESULTS: boolean;
  /** The recognizer asks for the microphone itself when it may not use it yet. */
  REQUEST_PERMISSIONS_AUTO: boolean;
};

/** A channel is the number by which a control tells its own events from those of others. */
type OnChannel<Fields = unknown> = {channel: number} & Fields;

export type RecognizerEvents = {
  onModuleStateChange: OnChannel<{state: RecognizerState}>;
  onSpeechRecognized: OnChannel<Partial<SpeechScoreResult>>;
  onError: OnChannel<{error: string}>;
  onVoiceStart: OnChannel;
  onVoice: OnChannel<{level: number}>;
  onVoiceEnd: OnChannel;
};

export type RecordedFile = {uri: string; fileName: string; type: string};

export type Recording = {
  /** How loud it is just now, from 0 to 1. */
  level(): number;
  /** Frees the microphone. */
  stop(): Promise<RecordedFile>;
};

export type Microphone = {
  isAvailable(): boolean;
  /** Asks the user unless she has answered before. Resolves with whether it may be used. */
  ask(): Promise<boolean>;
  isAllowed(): Promise<boolean>;
  record(): Promise<Recording>;
};
