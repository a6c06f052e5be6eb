// The row of one topic or one user in a list: how much there is to read, and the way to follow.
import {memo} from 'react';
import {StyleSheet} from 'react-native';
import {Image} from '@/components/images/Image';
import {FollowRow} from '@/components/people/FollowRow';
import {pushToUserProfile} from '@/navigation';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import type {UserRecord} from '@/session/Storage';
import type {UserActions} from '@/store/users/actions';
import {Colors} from '@/theme';
import {isLink} from '@/utils/validators';
import {useFollowState} from './useFollowState';

export type ListStatisticItemProps = {
  id: number;
  type?: 'topic' | 'user';
  name?: string;
  /** A topic's brand; empty when it belongs to none. */
  brand?: object | null;
  image?: string;
  countPosts?: number;
  countFollow?: number;
  isFollowed?: boolean;
  /** What a user's row hands to the profile that it opens. */
  user?: UserRecord;
  userActions: Pick<UserActions, 'followTopic' | 'followUser'>;
};

export const ListStatisticItem = memo(function ListStatisticItem(props: ListStatisticItemProps) {
  const {id, type = 'user', name, image, countPosts = 0, countFollow = 0, user} = props;
  const {isFollowed, isBusy, onPressFollow, updateFollowUser} = useFollowState(props);
  const open = () => {
    if (type === 'topic') openBare(Screens.TopicProfile, {topicId: id});
    else pushToUserProfile(user ?? {id}, updateFollowUser);
  };
  return (
    <FollowRow
      name={name}
      picture={
        <Image
          source={isLink(image) ? {uri: image} : null}
          recyclingKey={`${type}-${id}`}
          style={type === 'topic' ? styles.topicPicture : styles.userPicture}
        />
      }
      numberPosts={countPosts}
      numberFollowers={countFollow}
      onPress={open}
      followButton={{look: 'outlined', isFollowed, isBusy, onPress: onPressFollow}}
    />
  );
});

const styles = StyleSheet.create({
  userPicture: {width: 34, height: 34, borderRadius: 17, backgroundColor: Colors.ink50},
  topicPicture: {width: 48, height: 48, borderRadius: 4, backgroundColor: Colors.ink50},
});
