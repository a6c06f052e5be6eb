// The compact card of a post that is pinned, or can be. It opens the post, or it selects it.
import {memo, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {setSourceEvent} from '@/analytics';
import type {PostRecord} from '@/api/posts';
import {listOf} from '@/api/records';
import {TapArea} from '@/components/elements/TapArea';
import {TickMark} from '@/components/elements/TickMark';
import {TimeAgo} from '@/components/elements/TimeAgo';
import {UserLabel} from '@/components/elements/UserLabel';
import {Avatar} from '@/components/images/Avatar';
import {Image} from '@/components/images/Image';
import {pushToTopicProfile, pushToUserProfile, pushToVideoPosts} from '@/navigation';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {nameOf, opensAsVideo, previewOf} from './stickyPost';

type ClassStickyPostItemProps = {
  post: PostRecord;
  width?: number;
  selected?: boolean;
  /** With it, every press selects the post or takes it back, and nothing opens. */
  onPressSelect?: (postId: number, name: string) => void;
};

function openPost(post: PostRecord) {
  const analyticsTraits = setSourceEvent({box_name: 'Class sticky posts'});
  if (opensAsVideo(post)) pushToVideoPosts({initialItem: post, analyticsTraits}).catch(() => {});
  else openBare(Screens.PostDetail, {postId: post.id, analyticsTraits});
}

export const ClassStickyPostItem = memo(function ClassStickyPostItem({
  post,
  width = Dimens.width - 32,
  selected = false,
  onPressSelect,
}: ClassStickyPostItemProps) {
  const {user, createdAt} = post;
  const {title, text, picture, userLabel} = previewOf(post);
  const isSelecting = onPressSelect !== undefined;
  const openAuthor = () => user?.id && pushToUserProfile({id: user.id});

  return (
    <TapArea
      role={isSelecting ? 'checkbox' : 'link'}
      aria-checked={isSelecting ? selected : undefined}
      activeOpacity={0.9}
      onPress={() => (isSelecting ? onPressSelect(post.id, nameOf(post)) : openPost(post))}
      style={[styles.card, selected && styles.selected, {width}]}
    >
      <View style={styles.texts}>
        <View style={styles.header}>
          <Part isOff={isSelecting} onPress={openAuthor} style={styles.author}>
            <View style={styles.untouchable}>
              <Avatar owner={user?.id} source={{uri: user?.avatar ?? ''}} size={48} />
            </View>
            <View style={styles.names}>
              <Text numberOfLines={1} style={styles.name}>
                {user?.name}
              </Text>
              <View style={styles.details}>
                {userLabel ? <UserLabel label={userLabel} /> : null}
                {createdAt ? (
                  <TimeAgo date={createdAt} numberOfLines={1} style={styles.time} />
                ) : null}
              </View>
            </View>
          </Part>
          {isSelecting && <TickMark checked={selected} size={32} />}
        </View>
        <View style={styles.topics}>
          {listOf(post.topics).map(({id, name}) => (
            <Part
              key={id}
              isOff={isSelecting}
              onPress={() => pushToTopicProfile(id).catch(() => {})}
            >
              <Text style={styles.link}>{name}</Text>
            </Part>
          ))}
        </View>
        {title ? <Text style={styles.title}>{title}</Text> : null}
        <Text numberOfLines={1} style={styles.text}>
          {text}
        </Text>
        <Text style={styles.link}>...Xem thêm</Text>
      </View>
      {picture ? <Image source={picture} recyclingKey={picture} style={styles.picture} /> : null}
    </TapArea>
  );
});

type PartProps = {
  isOff: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A part of the card that opens something of its own. While it is off, the card takes the press. */
const Part = ({isOff, onPress, ...look}: PartProps) =>
  isOff ? <View {...look} /> : <TapArea onPress={onPress} {...look} />;

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 8,
    backgroundColor: Colors.white500,
  },
  selected: {borderColor: Colors.primaryA500},
  texts: {gap: 4, padding: 12},
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginBottom: 4,
  },
  author: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12},
  untouchable: {pointerEvents: 'none'},
  names: {flexShrink: 1, gap: 2},
  name: {...Typography['14m'], color: Colors.ink900},
  details: {flexDirection: 'row', alignItems: 'center', gap: 6},
  time: {...Typography['12r'], flexShrink: 1, color: Colors.ink400},
  topics: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 12},
  link: {...Typography['14r'], color: Colors.primaryA500},
  title: {...Typography['16m'], color: Colors.ink900},
  text: {...Typography['14r'], color: Colors.ink900},
  picture: {width: '100%', aspectRatio: 4 / 3, backgroundColor: Colors.ink50},
});
