import {logUserInfo} from '@/analytics/events';
import {createRecordStates, useRecordState} from '@/components/hooks/useRecordState';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {pushModal, requireLogin} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {isNullOrEmpty} from '@/utils/validators';
import type {ListStatisticItemProps} from '.';

type Subject = {id: number; isFollowed: boolean};

const followStates = createRecordStates<Subject, {isFollowed: boolean; isLoading: boolean}>(
  ['id'],
  ({isFollowed}) => ({isFollowed, isLoading: false}),
);

const subjects = new WeakMap<object, Subject>();

/** What the row was when its record first showed. */
function subjectOf(record: object | undefined, subject: Subject): Subject {
  if (!record) return subject;
  const known = subjects.get(record) ?? subject;
  subjects.set(record, known);
  return known;
}

/** Follows the topic or user of a row, or stops it. It shows what the service has accepted. */
export function useFollowState({
  id,
  type = 'user',
  name = '',
  brand,
  isFollowed: startsFollowed = false,
  user,
  record = user,
  userActions,
}: ListStatisticItemProps) {
  const subject = subjectOf(record, {id, isFollowed: startsFollowed});
  const [{isFollowed, isLoading}, update] = useRecordState(followStates, subject);

  /** A profile that failed to load reports nothing. */
  const updateFollowState = (isNowFollowed?: boolean) =>
    update(state => ({...state, isFollowed: isNowFollowed ?? state.isFollowed}));

  const onFollowSuccess = () => {
    update(() => ({isFollowed: !isFollowed, isLoading: false}));
    if (type !== 'topic') return;
    const {topicFollow, topicUnFollow} = FIREBASE_LOG_EVENT;
    logUserInfo(isFollowed ? topicUnFollow : topicFollow, {
      topic_id: String(id),
      topic_name: name,
      topic_type: isNullOrEmpty(brand) ? '0' : '1',
    }).catch(() => {});
  };
  const onFollowError = () => update(state => ({...state, isLoading: false}));
  const start = () => update(state => ({...state, isLoading: true}));

  const followTopic = () => {
    start();
    userActions.followTopic(id, isFollowed, onFollowSuccess, onFollowError);
  };
  const followUser = () => {
    start();
    userActions.followUser({id, name}, isFollowed ? 0 : 1, hasSucceeded =>
      hasSucceeded ? onFollowSuccess() : onFollowError(),
    );
  };

  const onPressFollow = () =>
    requireLogin(() => {
      if (isLoading) return;
      if (type === 'user') followUser();
      else if (!isFollowed) followTopic();
      else pushModal(Screens.UnfollowModal, {name, callback: followTopic}).catch(() => {});
    });
  return {isFollowed, isLoading, onPressFollow, updateFollowState};
}
