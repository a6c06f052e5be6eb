/*
 * Draws the head of a topic page: the cover, the avatar that overlaps it, the follow button, the
 * name, the description and the counts. The parent supplies the topic, while the follow state
 * shown here comes from useFollowTopic. A tap on the button either asks for a login and follows,
 * or opens a modal that has to confirm before anything is sent.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {Id} from '@/api/records';
import {useFollowTopic} from '@/api/topics/queries';
import {ActionButton} from '@/components/elements/ActionButton';
import {Touchable} from '@/components/elements/Touchable';
import {Avatar, LazyImage} from '@/components/images';
import {MembersAndPosts} from '@/components/people/MembersAndPosts';
import {pushModal, requireLogin, showToast} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';

/**
 * Size, corner radius and overlap of the avatar all derive from this, so it can be changed in one
 * place.
 */
const AVATAR = scale(152);

type TopicInfoProps = {
  id: Id;
  name: string;
  avatar?: string | null;
  coverImage?: string | null;
  description?: string | null;
  numberPosts: number;
  numberUsers: number;
  isFollowed: boolean;
  onPressDetailDescription: () => void;
};

/** What a topic is, how large it is, and the button to follow it. */
export function TopicInfo(props: TopicInfoProps) {
  const {id, name, avatar, coverImage, description} = props;
  // The button and the handlers use the isFollowed of the hook; the prop of the same name is only
  // passed into it.
  const {isFollowed, isLoading, toggleFollowTopic} = useFollowTopic(id, props.isFollowed);
  // Sends the opposite of the state at the last render, so the same function serves for following
  // and unfollowing.
  const send = () =>
    toggleFollowTopic(!isFollowed, () => showToast({message: 'Theo dõi thất bại'}));
  // Unfollowing hands send to the modal as its callback, so closing the modal without calling it
  // leaves the topic followed. A modal that fails to open is ignored, and nothing is sent then
  // either.
  function onPressFollow() {
    if (!isFollowed) requireLogin(send);
    else pushModal(Screens.UnfollowModal, {name, callback: send}).catch(() => {});
  }

  return (
    <View>
      <LazyImage source={{uri: coverImage ?? ''}} style={styles.cover} />
      <View style={styles.body}>
        <View style={styles.top}>
          <View style={styles.avatar}>
            <Avatar owner={avatar} source={{uri: avatar ?? ''}} size={AVATAR} />
          </View>
          <ActionButton
            title={isFollowed ? 'Đã theo dõi' : 'Theo dõi'}
            loading={isLoading}
            enabledColor={isFollowed ? Colors.ink300 : Colors.primaryA500}
            onPress={onPressFollow}
            style={styles.follow}
            textStyle={Typography['14b']}
          />
        </View>
        <Text style={styles.name}>#{name}</Text>
        {description ? (
          <Touchable onPress={props.onPressDetailDescription}>
            <Text numberOfLines={2} style={styles.description}>
              {description}
            </Text>
          </Touchable>
        ) : null}
        <MembersAndPosts numberUsers={props.numberUsers} numberPosts={props.numberPosts} />
      </View>
    </View>
  );
}

/**
 * The cover is half as high as it is wide. With an AVATAR of 152 the negative margin is 98.8,
 * which lifts about three fifths of the framed 160 onto the cover. The row is aligned to its top,
 * so the follow button stays below the cover with its own margin of 12.
 */
const styles = StyleSheet.create({
  cover: {width: '100%', aspectRatio: 2, backgroundColor: Colors.primaryB50},
  body: {paddingHorizontal: 16, paddingBottom: 16, gap: 8},
  top: {flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between'},
  avatar: {
    marginTop: -AVATAR * 0.65,
    borderWidth: 4,
    borderColor: Colors.white500,
    borderRadius: AVATAR,
    backgroundColor: Colors.white500,
  },
  follow: {width: 128, height: 40, marginTop: 12},
  name: {...Typography['20b'], color: Colors.ink900},
  description: {...Typography['14r'], color: Colors.ink900},
});
