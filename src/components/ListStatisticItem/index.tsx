// The row of one topic or one user in a list: how much there is to read, and the way to follow.
import {Image} from 'expo-image';
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {FollowButton} from '@/components/FollowButton';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Touchable} from '@/components/Touchable';
import {pushToUserProfile} from '@/navigation';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import type {UserRecord} from '@/session/Storage';
import type {UserActions} from '@/store/users/actions';
import {Colors, Typography} from '@/theme';
import {isLink} from '@/utils/validators';
import {useFollowState} from './useFollowState';

export type ListStatisticItemProps = {
  id: number;
  type?: 'topic' | 'user';
  name?: string;
  /** Of a topic; empty when it belongs to none. */
  brand?: object | null;
  image?: string;
  countPosts?: number;
  countFollow?: number;
  /** Counts only when the row is first shown. */
  isFollowed?: boolean;
  /** Of a user's row: what the profile is given. */
  user?: UserRecord;
  /**
   * What the list holds of the topic or user. A list that recycles its rows gives it, so that what
   * happens in a row stays with it. For a user's row it is `user`.
   */
  record?: object;
  userActions: Pick<UserActions, 'followTopic' | 'followUser'>;
};

export const ListStatisticItem = memo(function ListStatisticItem(props: ListStatisticItemProps) {
  const {id, type = 'user', name, image, countPosts = 0, countFollow = 0, user} = props;
  const {isFollowed, isLoading, onPressFollow, updateFollowState} = useFollowState(props);
  const open = usePressDebounce(() => {
    if (type === 'topic') openBare(Screens.TopicProfile, {topicId: id});
    else pushToUserProfile(user ?? {id}, updateFollowState);
  });
  const picture = type === 'topic' ? styles.topicPicture : styles.userPicture;

  return (
    <View>
      <Touchable aria-label={name} onPress={() => open()} style={styles.row}>
        <Image
          source={isLink(image) ? {uri: image} : null}
          recyclingKey={`${type}-${id}`}
          style={picture}
        />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text numberOfLines={2} style={styles.counts}>
            {`Bài viết: ${countPosts} | Theo dõi: ${countFollow}`}
          </Text>
        </View>
      </Touchable>
      <View style={styles.follow}>
        <FollowButton
          look="outlined"
          isFollowed={isFollowed}
          isBusy={isLoading}
          name={name}
          onPress={onPressFollow}
          style={styles.button}
        />
      </View>
    </View>
  );
});

const BUTTON_WIDTH = 80;
const MARGIN = 12;
const HEIGHT = 72;

const styles = StyleSheet.create({
  row: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: MARGIN,
    paddingRight: BUTTON_WIDTH + 2 * MARGIN,
  },
  userPicture: {width: 34, height: 34, borderRadius: 17, backgroundColor: Colors.ink50},
  topicPicture: {width: 48, height: 48, borderRadius: 4, backgroundColor: Colors.ink50},
  texts: {flex: 1, minWidth: 0, marginLeft: MARGIN},
  name: {...Typography['14m'], color: Colors.ink900},
  counts: {...Typography['12r'], color: Colors.ink400},
  follow: {
    position: 'absolute',
    right: MARGIN,
    top: 0,
    height: HEIGHT,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  button: {width: BUTTON_WIDTH, paddingHorizontal: 0},
});
