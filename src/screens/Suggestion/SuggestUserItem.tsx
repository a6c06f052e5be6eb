import {memo, useLayoutEffect, useRef} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Button} from '@/components/elements';
import {FollowButton} from '@/components/FollowButton';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Avatar} from '@/components/images';
import {Touchable} from '@/components/Touchable';
import {pushToUserProfile} from '@/navigation';
import type {SuggestedUserRecord} from '@/store/topics/suggestedUsers';
import type {UserActions} from '@/store/users/actions';
import {Colors, Typography} from '@/theme';
import {formatNumberInSingleLetterNotation} from '@/utils/numbers';
import {SuggestUserPost, TILE_GAP, TILE_SIZE} from './SuggestUserPost';
import {useSuggestedFollow} from './useSuggestedFollow';

type SuggestUserItemProps = {
  user: SuggestedUserRecord;
  userActions: Pick<UserActions, 'followUser'>;
};

/** Somebody to follow, with a few posts to judge by. */
export const SuggestUserItem = memo(function SuggestUserItem({
  user,
  userActions,
}: SuggestUserItemProps) {
  const {name, avatar, statistic, posts} = user;
  const follow = useSuggestedFollow(user, userActions);
  const onPressItem = usePressDebounce(() => pushToUserProfile(user, follow.updateFollowUser));

  // The row showed somebody else before, perhaps scrolled to the end.
  const strip = useRef<ScrollView>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each user anew
  useLayoutEffect(() => strip.current?.scrollTo({x: 0, animated: false}), [user.id]);

  const numberPosts = formatNumberInSingleLetterNotation(statistic?.numberQuestion);
  const numberFollowers = formatNumberInSingleLetterNotation(statistic?.numberFollower);
  return (
    <View style={styles.item}>
      <View>
        <Touchable aria-label={name} onPress={() => onPressItem()} style={styles.header}>
          <Avatar key={user.id} source={{uri: avatar}} size={40} />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <Text numberOfLines={2} style={styles.counts}>
              {`Bài viết: ${numberPosts} | Theo dõi: ${numberFollowers}`}
            </Text>
          </View>
        </Touchable>
        <View style={styles.follow}>
          <FollowButton
            look="filled"
            isFollowed={follow.isFollow}
            isBusy={follow.processing}
            name={name}
            onPress={follow.onPressFollow}
          />
        </View>
      </View>
      {posts?.length ? (
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.posts}
        >
          {posts.map((post, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the row shows others in the same tiles
            <SuggestUserPost key={index} data={post} />
          ))}
          <Button
            icon="ic-bunus"
            iconSize={30}
            label="Xem thêm"
            onPress={onPressItem}
            hitSlop={NO_REACH}
            style={styles.more}
          />
        </ScrollView>
      ) : null}
    </View>
  );
});

const NO_REACH = {};
const FOLLOW_WIDTH = 80;
const MARGIN = 16;

const styles = StyleSheet.create({
  item: {
    paddingBottom: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.ink100,
  },
  header: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: MARGIN,
    paddingRight: FOLLOW_WIDTH + 1.5 * MARGIN,
  },
  texts: {flex: 1, minWidth: 0, marginLeft: 12},
  name: {...Typography['14m'], color: Colors.ink900},
  counts: {...Typography['12r'], color: Colors.ink400},
  follow: {
    position: 'absolute',
    right: MARGIN,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  posts: {gap: TILE_GAP, paddingHorizontal: MARGIN},
  more: {width: TILE_SIZE, height: TILE_SIZE, flexDirection: 'column'},
});
