/*
 * Turns a press on a row into a follow or unfollow request and hands the row the state to draw.
 * `useFollow` supplies `toggle`, which gives a request the wanted state and a `tell` callback for
 * its outcome.
 */
import {logUserInfo} from '@/analytics/events';
import {useFollow} from '@/api/follows';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {pushModal, requireLogin} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {isNullOrEmpty} from '@/utils/validators';
import type {ListStatisticItemProps} from '.';

/** Follows the topic or user of a row, or stops it. */
export function useFollowState({
  id,
  type = 'user',
  name = '',
  brand,
  isFollowed: said = false,
  userActions,
}: ListStatisticItemProps) {
  const {toggle, ...follow} = useFollow(type, id, said);

  const followUser = () =>
    toggle((isWanted, tell) => userActions.followUser({id, name}, isWanted ? 1 : 0, tell));

  const followTopic = () =>
    toggle((isWanted, tell) => {
      const onSuccess = () => {
        tell(true);
        const {topicFollow, topicUnFollow} = FIREBASE_LOG_EVENT;
        logUserInfo(isWanted ? topicFollow : topicUnFollow, {
          topic_id: String(id),
          topic_name: name,
          topic_type: isNullOrEmpty(brand) ? '0' : '1',
        }).catch(() => {});
      };
      // The second argument is the reverse of the wanted state: false to follow, true to unfollow.
      userActions.followTopic(id, !isWanted, onSuccess, () => tell(false));
    });

  const onPressFollow = () =>
    requireLogin(() => {
      // A press while `isBusy` holds is dropped, so no second toggle starts on top of the first.
      if (follow.isBusy) return;
      if (type === 'user') followUser();
      else if (!follow.isFollowed) followTopic();
      else pushModal(Screens.UnfollowModal, {name, callback: followTopic}).catch(() => {});
    });
  return {...follow, onPressFollow};
}
