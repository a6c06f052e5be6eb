/*
 * Draws one inbox row: avatar, title, time, and a preview with an unread dot. The unread state
 * combines the `isNewMessage` prop with a local mark set on a tap, and the preview falls back to a
 * sentence about a photo when the last message has no text.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {Sent} from '@/api/records';
import {TapArea} from '@/components/elements/TapArea';
import {TimeAgo} from '@/components/elements/TimeAgo';
import {Avatar} from '@/components/images/Avatar';
import {Storage} from '@/session/Storage';
import {Colors, Typography} from '@/theme';
import {isLink} from '@/utils/validators';

type InboxItemProps = Sent<{
  images?: string[];
  title?: string;
  /** Unix seconds. */
  createAt?: number;
  message?: string;
  /** The conversation's `read`: only false shows the dot. */
  isNewMessage?: boolean;
  senderId?: number;
  senderName?: string;
  onPress: () => void;
}>;

/**
 * An empty text counts as none, so '' also leads to the photo sentence. With the title "An", the
 * user's own photo gives "Bạn đã gửi ảnh đến An"; one from An gives "An đã gửi ảnh cho bạn".
 */
function previewOf({message, senderId, senderName, title}: InboxItemProps) {
  if (message) return message;
  return senderId === Storage.user?.id
    ? `Bạn đã gửi ảnh đến ${title ?? ''}`
    : `${senderName ?? ''} đã gửi ảnh cho bạn`;
}

/** One conversation of the inbox, with its last message. */
export function InboxItem(props: InboxItemProps) {
  const {images, title, createAt, isNewMessage, onPress} = props;
  // Takes the dot away at once on a tap, without waiting for the store. `Inbox` builds the row's
  // key from the conversation id, the last message's id and `read`, so a change in one of them
  // mounts a new row and this starts at false again.
  const [wasOpened, setWasOpened] = useState(false);
  const isUnread = isNewMessage === false && !wasOpened;
  // Only the first image is used. It becomes the avatar's source only if it is a link; otherwise
  // the source is null.
  const image = images?.[0];
  function open() {
    setWasOpened(true);
    onPress();
  }
  return (
    <TapArea onPress={open} style={styles.row}>
      <Avatar size={48} owner={image} source={image && isLink(image) ? {uri: image} : null} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {createAt ? <TimeAgo date={createAt} hasSuffix={false} style={styles.time} /> : null}
        </View>
        <View style={styles.line}>
          <Text numberOfLines={1} style={[styles.preview, isUnread && styles.unread]}>
            {previewOf(props)}
          </Text>
          {isUnread && <View role="img" aria-label="Chưa đọc" style={styles.dot} />}
        </View>
      </View>
    </TapArea>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  texts: {flex: 1},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  title: {...Typography['16m'], flex: 1, color: Colors.ink900},
  time: {...Typography['12r'], color: Colors.ink400},
  preview: {...Typography['14r'], flex: 1, color: Colors.ink400},
  unread: {color: Colors.ink900},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.red700},
});
