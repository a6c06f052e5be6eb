/*
 * Shows a suggested user as a row with a follow button, and under it a strip of post tiles that
 * scrolls sideways. `useFollow` holds the follow state for the row, and the button changes it
 * through the store action. The name row and the last tile of the strip both lead to the profile.
 * Rows are reused for other users, so nothing may rely on a fresh mount.
 */
import {memo, useLayoutEffect, useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useFollow} from '@/api/follows';
import {Button} from '@/components/elements';
import {Avatar} from '@/components/images';
import {FollowRow} from '@/components/people/FollowRow';
import {pushToUserProfile, requireLogin} from '@/navigation';
import type {SuggestedUserRecord} from '@/store/topics/suggestedUsers';
import type {UserActions} from '@/store/users/actions';
import {Colors} from '@/theme';
import {formatNumberInSingleLetterNotation} from '@/utils/numbers';
import {SuggestUserPost, TILE_GAP, TILE_SIZE} from './SuggestUserPost';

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
  // Only an `isFollow` of exactly 1 starts as followed; a missing value does not.
  const {isFollowed, isBusy, toggle, updateFollowUser} = useFollow(
    'user',
    user.id,
    user.isFollow === 1,
  );
  // `toggle` says which state is wanted, and the store action takes it as 1 or 0. `tell` is passed
  // on so that the action can report its outcome.
  const toggleFollow = () =>
    toggle((isWanted, tell) => userActions.followUser(user, isWanted ? 1 : 0, tell));
  // The profile gets `updateFollowUser` along with the user, which lets a follow made there reach
  // this row.
  const openProfile = () => pushToUserProfile(user, updateFollowUser);

  // The row showed somebody else before, perhaps scrolled to the end.
  const strip = useRef<ScrollView>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each user anew
  useLayoutEffect(() => strip.current?.scrollTo({x: 0, animated: false}), [user.id]);

  // Without posts the whole strip goes, its last button included. The test ends in `null` because
  // a bare length of 0 would be drawn as a number outside a `Text`.
  return (
    <View style={styles.item}>
      <FollowRow
        name={name ?? ''}
        picture={<Avatar owner={user.id} source={{uri: avatar}} size={40} />}
        numberPosts={formatNumberInSingleLetterNotation(statistic?.numberQuestion)}
        numberFollowers={formatNumberInSingleLetterNotation(statistic?.numberFollower)}
        onPress={openProfile}
        margin={MARGIN}
        followButton={{
          look: 'filled',
          isFollowed,
          isBusy,
          // The login check wraps the toggle, so the state stays as it is until the check lets the
          // press through.
          onPress: () => requireLogin(toggleFollow),
        }}
      />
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
            onPress={openProfile}
            hitSlop={NO_REACH}
            style={styles.more}
          />
        </ScrollView>
      ) : null}
    </View>
  );
});

const NO_REACH = {};
/**
 * Has to stand above `styles`, which reads it while the module loads. The component reads it only
 * when it renders.
 */
const MARGIN = 16;

const styles = StyleSheet.create({
  item: {
    paddingBottom: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.ink100,
  },
  posts: {gap: TILE_GAP, paddingHorizontal: MARGIN},
  more: {width: TILE_SIZE, height: TILE_SIZE, flexDirection: 'column'},
});
