export const STATE = {
  IDLE: 'idle',
  TRANSCODE: 'transcoding',
  SPLIT: 'splitting',
  REQUEST_METADATA: 'requestMetadata',
  UPLOAD: 'uploading',
  CHAIN_TASK: 'chainTaskProcessing',
  SUCCESS: 'success',
  FAILED: 'failed',
  CANCELLED: 'cancelled',
} as const;

export type WorkState = (typeof STATE)[keyof typeof STATE];

export const EVENT = {
  onStateChange: 'onStateChange',
  onTranscoding: 'onTranscoding',
  onRequestMetadata: 'onRequestMetadata',
  onUploading: 'onUploading',
  onChainTask: 'onChainTask',
  onSuccess: 'onSuccess',
  onFailure: 'onFailure',
  onCancelled: 'onCancelled',
} as const;

export type BackgroundUploadEvent = {
  workId: number;
  state?: WorkState;
  /** It comes with "onUploading", and runs from 0 to 100. */
  progress?: number;
  /** The text of the service's answer, which comes with "onSuccess". */
  response?: string;
};

/** The request that creates the post once its video is uploaded. */
export type ChainTask = {
  url: string;
  method: string;
  authorization: string;
  /** The post as JSON, without its video. */
  data: string;
};

/** Where the parts of a video go, and who follows them. */
export type VideoRoute = {
  metadataAddress: string;
  /** Is looked up when it is left out. */
  uploadAddress?: string;
  chunkSize: number;
  signal?: AbortSignal;
  onStage?: (stage: WorkState) => void;
  onProgress: (percentage: number) => void;
};

/** The signed-in user, for whom the works run. */
export type Session = {
  userId: number;
  authorization: string;
  /** Gives the stored name of the video, or nothing when the upload has failed. */
  uploadVideo: (file: string, route: VideoRoute) => Promise<string | undefined>;
  /** Sends the request that creates this post, and finds the post when its answer is lost. */
  createPost(post: object, send: () => Promise<Answer>): Promise<Answer>;
};

/** The service's answer; its status is 1 once the post is created. */
type Answer = {status: number};

/** What is kept of a work on the device. The token is not. */
export type Work = {
  workId: number;
  userId: number;
  state: WorkState;
  file: string;
  route: Pick<VideoRoute, 'metadataAddress' | 'uploadAddress' | 'chunkSize'>;
  task: Omit<ChainTask, 'authorization'>;
};
