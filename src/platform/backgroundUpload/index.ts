// Uploads the video of a post and then creates the post, whichever screen is open. Nothing is
// uploaded while the application is closed: an interrupted work goes on at its user's next start.
import {transfer} from '../http';
import {
  type BackgroundUploadEvent,
  type ChainTask,
  EVENT,
  type Session,
  STATE,
  type Work,
  type WorkState,
} from './types';
import {hasEnded, readWorks, saveWork} from './works';

export {EVENT, STATE} from './types';

type EventName = keyof typeof EVENT;
type Listener = (event: BackgroundUploadEvent) => void;

const TASK_TIMEOUT = 60000;

const EVENT_OF_STATE: Partial<Record<WorkState, EventName>> = {
  [STATE.TRANSCODE]: EVENT.onTranscoding,
  [STATE.REQUEST_METADATA]: EVENT.onRequestMetadata,
  [STATE.CHAIN_TASK]: EVENT.onChainTask,
  [STATE.SUCCESS]: EVENT.onSuccess,
  [STATE.FAILED]: EVENT.onFailure,
  [STATE.CANCELLED]: EVENT.onCancelled,
};

const listeners = new Set<{name: EventName; listener: Listener}>();
const running = new Map<
  number,
  {work: Work; authorization: string; cancellation: AbortController}
>();
let session: Session | undefined;

function emit(name: EventName | undefined, event: BackgroundUploadEvent) {
  for (const entry of [...listeners]) if (entry.name === name) entry.listener(event);
}

const listenTo = (name: EventName) => (listener: Listener) => {
  const entry = {name, listener};
  listeners.add(entry);
  return {remove: () => void listeners.delete(entry)};
};

function enter(work: Work, state: WorkState, response?: string) {
  if (hasEnded(work)) return;
  const {workId} = Object.assign(work, {state});
  if (hasEnded(work)) running.delete(workId);
  saveWork(work);
  emit(EVENT.onStateChange, {workId, state});
  emit(EVENT_OF_STATE[state], {workId, response});
}

async function run(work: Work, {authorization, uploadVideo, createPost}: Session) {
  const {workId, task} = work;
  const cancellation = new AbortController();
  const {signal} = cancellation;
  const current = {work, authorization, cancellation};
  running.set(workId, current);
  let timer: ReturnType<typeof setTimeout> | undefined;
  try {
    const name = await uploadVideo(work.file, {
      ...work.route,
      signal,
      onStage: stage => enter(work, stage),
      onProgress: progress => signal.aborted || emit(EVENT.onUploading, {workId, progress}),
    });
    if (!name || signal.aborted) return enter(work, STATE.FAILED);

    enter(work, STATE.CHAIN_TASK);
    const post = {...JSON.parse(task.data), videos: [{name, tags: []}]};
    const answer = await createPost(post, async () => {
      timer = setTimeout(() => cancellation.abort(), TASK_TIMEOUT);
      const {status, text} = await transfer({
        url: task.url,
        method: task.method,
        headers: {'Content-Type': 'application/json', Authorization: current.authorization},
        body: JSON.stringify(post),
        signal,
      });
      const reply = JSON.parse(text);
      // A service that breaks down may have created the post all the same.
      if (status >= 500 && reply.status !== 0) throw new Error(text);
      return reply;
    });
    enter(work, answer.status === 1 ? STATE.SUCCESS : STATE.FAILED, JSON.stringify(answer));
  } catch {
    enter(work, STATE.FAILED);
  } finally {
    clearTimeout(timer);
  }
}

export const BackgroundUpload = {
  /** The video's streams are copied as they are, so it is never compressed. */
  async startBackgroundUploadVideo(
    workId: number,
    uploadAddress: string,
    metadataAddress: string,
    file: string,
    chunkSize: number,
    _allowCompression: boolean,
    {authorization, ...task}: ChainTask,
  ) {
    if (!session || running.has(workId)) throw new Error('The upload was refused');
    const route = {uploadAddress, metadataAddress, chunkSize};
    const work = {workId, userId: session.userId, state: STATE.IDLE, file, route, task};
    saveWork(work);
    run(work, {...session, authorization});
  },

  async stopBackgroundUpload(workId: number) {
    const current = running.get(workId);
    if (!current) return;
    enter(current.work, STATE.CANCELLED);
    current.cancellation.abort();
  },

  getCurrentState: async (workId: number): Promise<WorkState> =>
    readWorks().find(work => work.workId === workId)?.state ?? STATE.IDLE,

  onStateChange: listenTo(EVENT.onStateChange),
  onTranscoding: listenTo(EVENT.onTranscoding),
  onRequestMetadata: listenTo(EVENT.onRequestMetadata),
  onUploading: listenTo(EVENT.onUploading),
  onChainTasks: listenTo(EVENT.onChainTask),
  onSuccess: listenTo(EVENT.onSuccess),
  onFailure: listenTo(EVENT.onFailure),
  onCancelled: listenTo(EVENT.onCancelled),

  /**
   * Takes up the user's interrupted works. `onTakenUp` hears of each before it goes on. When she has
   * signed in again, what is under way goes on with her new token.
   */
  openSession(opened: Session, onTakenUp: (work: Work) => void) {
    if (session?.userId !== opened.userId) BackgroundUpload.closeSession();
    session = opened;
    for (const current of running.values()) current.authorization = opened.authorization;
    for (const work of readWorks()) {
      if (work.userId !== opened.userId || hasEnded(work) || running.has(work.workId)) continue;
      onTakenUp(work);
      // The service may have created the post already. The writer decides whether to send it again.
      if (work.state === STATE.CHAIN_TASK) enter(work, STATE.FAILED);
      else run(work, opened);
    }
  },

  /** Nothing is posted in the name of a user who has signed out. */
  closeSession() {
    session = undefined;
    for (const workId of [...running.keys()]) BackgroundUpload.stopBackgroundUpload(workId);
  },
};
