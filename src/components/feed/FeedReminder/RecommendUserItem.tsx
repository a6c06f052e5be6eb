/*
 * Shows one expert as a card: a press on the person opens the profile, and a button below follows
 * or unfollows. `useFollow` holds whether the user follows, starting from what the record said,
 * and the button shows that state instead of the prop. A press on the button passes the login,
 * then `toggle`, then the request, and the service's answer is told back to the hook. A refusal
 * and a failed request end alike, in a toast.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useFollow} from '@/api/follows';
import {followUser} from '@/api/profiles/requests';
import {UserLabel} from '@/components/elements';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Avatar} from '@/components/images';
import {FollowButton} from '@/components/people/FollowButton';
import {pushToUserProfile, requireLogin, showToast} from '@/navigation';
import {showAlert} from '@/platform/alert';
import {Colors, Typography} from '@/theme';
import {getUserLabel} from '@/utils/helpers/display';
import {formatNumberInSingleLetterNotation} from '@/utils/numbers';
import {isLink} from '@/utils/validators';

type RecommendUserItemProps = {
  id: number;
  name: string;
  avatar: string;
  desc: string;
  /** A code of USER_TYPES. */
  type: number;
  numberPosts: number;
  numberFollowers: number;
  isFollowed: boolean;
  /**
   * Called after the service has agreed, with the new state; a refused change isn't reported.
   */
  onToggleFollow?: (isFollowed: boolean) => void;
};

/** An expert to follow. */
export const RecommendUserItem = memo(function RecommendUserItem({
  id,
  name,
  avatar,
  desc,
  type,
  numberPosts,
  numberFollowers,
  isFollowed: said,
  onToggleFollow,
}: RecommendUserItemProps) {
  // `updateFollowUser` is handed to the profile screen, so that a change made there can reach this
  // card.
  const {isFollowed, isBusy, toggle, updateFollowUser} = useFollow('user', id, said);

  // The list passes 0 for a record without an id. There is no profile to open then, and the user
  // is told so.
  const open = usePressDebounce(() => {
    if (id > 0) pushToUserProfile({id}, updateFollowUser);
    else showAlert({title: 'Thông báo', message: 'Người dùng này hiện không khả dụng!'});
  });
  // `isWanted` is the state that the press aims at, not the present one.
  const toggleFollow = () =>
    toggle(async (isWanted, tell) => {
      // A rejected request becomes undefined, so it takes the same path as a refusal and `tell` is
      // reached either way. With status 0, `isTaken` is false, the hook hears that and the toast
      // appears; with status 1 the parent hears of the change.
      const answer = await followUser(id, isWanted ? 1 : 0).catch(() => undefined);
      const isTaken = answer?.status === 1;
      tell(isTaken);
      if (isTaken) onToggleFollow?.(isWanted);
      else showToast({message: 'Theo dõi thất bại'});
    });

  // Some types may have no label. It is placed absolutely in the corner, and the 20 of padding
  // above the picture is there with or without it, so the pictures of neighbouring cards stay
  // level.
  const label = getUserLabel(type);
  // The button lies outside the `Touchable`, so following doesn't open the profile as well.
  // Without a link for the avatar, an empty box of the same size keeps the name in its place.
  return (
    <View style={styles.card}>
      <Touchable onPress={() => open()} style={styles.person}>
        {label && (
          <UserLabel label={label} containerStyle={styles.label} textStyle={styles.labelText} />
        )}
        {isLink(avatar) ? (
          <Avatar source={{uri: avatar}} size={PICTURE} disabled />
        ) : (
          <View style={styles.noPicture} />
        )}
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={2} style={styles.description}>
          {desc}
        </Text>
        <View style={styles.counts}>
          <Count value={numberFollowers} unit="theo dõi" />
          <View style={styles.separator} />
          <Count value={numberPosts} unit="bài viết" />
        </View>
      </Touchable>
      <FollowButton
        look="filled"
        isFollowed={isFollowed}
        isBusy={isBusy}
        disabled={isBusy}
        name={name}
        onPress={() => requireLogin(toggleFollow)}
      />
    </View>
  );
});

/**
 * Long numbers are shortened to fit half a card: 1234 becomes 1.2K.
 */
const Count = ({value, unit}: {value: number; unit: string}) => (
  <View style={styles.count}>
    <Text style={styles.number}>{formatNumberInSingleLetterNotation(value)}</Text>
    <Text style={styles.unit}>{unit}</Text>
  </View>
);

/**
 * Used for the avatar and for the empty box that replaces it; the two must be equally large.
 */
const PICTURE = 56;

/**
 * The description is given the height of two lines even when it is short or empty, so the counts
 * and buttons line up across the row.
 */
const styles = StyleSheet.create({
  card: {
    width: 128,
    padding: 8,
    borderWidth: 1,
    borderColor: Colors.ink50,
    borderRadius: 8,
    backgroundColor: Colors.white500,
  },
  person: {alignItems: 'center', paddingTop: 20, paddingBottom: 8},
  label: {position: 'absolute', top: 0, left: 0, paddingVertical: 0},
  labelText: {...Typography['10r']},
  noPicture: {width: PICTURE, height: PICTURE},
  name: {...Typography['14m'], marginTop: 8, color: Colors.ink900},
  description: {
    ...Typography['12r'],
    minHeight: 2 * Typography['12r'].lineHeight,
    alignSelf: 'stretch',
    // Browsers put the dots of a cut text beside its centred line, beyond the text's own width.
    marginHorizontal: -8,
    paddingHorizontal: 8,
    textAlign: 'center',
    color: Colors.ink400,
  },
  counts: {alignSelf: 'stretch', flexDirection: 'row', marginTop: 8},
  count: {flex: 1, alignItems: 'center'},
  number: {...Typography['12b'], color: Colors.ink900},
  unit: {...Typography['10r'], color: Colors.ink400},
  separator: {width: 1, marginVertical: 4, backgroundColor: Colors.ink50},
});
