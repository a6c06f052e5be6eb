/** Signals of the application's event emitter, with what comes along. */
export const EVENT = {
  /** The active tab or question index, or nothing. */
  courseExerciseChange: 'courseExerciseChange',
  /** A microphone is about to open, and would hear what plays. */
  recordingStart: 'recordingStart',
  /** Object id, object type. */
  requestCourseCommentary: 'requestCourseCommentary',
  /**
   * A phase and the upload's id, then for "onProgress" a percentage, for "onSuccess" 100 and the
   * created post, for "onFailure" 0.
   */
  uploadPostProcess: 'uploadPostProcess',
  /** Course id, enrolment status. */
  registerTrialCourseSuccess: 'registerTrialCourseSuccess',
  /** Practice id, mark. */
  completeDailyPractice: 'completeDailyPractice',
  /** Exercise id, exercise type. */
  completeTrialExercise: 'completeTrialExercise',
  /** Exercise id, the id of the stored attempt. */
  storeAttempt: 'storeAttempt',
  reloadSpinWheel: 'reloadSpinWheel',
  /** Lesson id. */
  updateStatusNormal: 'updateStatusNormal',
  /** Post id. */
  updateTimeVideo: 'updateTimeVideo',
  /** Post id. */
  updateTimeVideoAds: 'updateTimeVideoAds',
} as const;

/** Kinds of realtime messages. */
export const SOCKET_EVENTS = {
  chat: 'chat',
} as const;
