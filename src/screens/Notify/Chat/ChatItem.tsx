// One message. Its place in a run decides on its avatar, its spacing and its corners.
import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {shallowEqual} from 'react-redux';
import {listOf} from '@/api/records';
import {Mentions} from '@/components/comments/mentions/Mentions';
import {menuKey} from '@/components/comments/menuKey';
import {TapArea} from '@/components/elements/TapArea';
import {Avatar} from '@/components/images/Avatar';
import {LazyImage} from '@/components/images/LazyImage';
import {ListAvatarUser} from '@/components/people/ListAvatarUser';
import {pushModal, pushToUserProfile} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {Colors, Fonts, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {isLink} from '@/utils/validators';
import {ChatProductMetaData} from './ChatProductMetaData';
import {openPhotoMenu, openTextMenu} from './messageMenus';
import type {GroupedMessage} from './messages';

/** `fistItem` marks the newest message, under which stands who has seen it. */
type ChatItemProps = {chat: GroupedMessage; fistItem: boolean};

const AVATAR = 24;
const JOINED_CORNER = 4;
const WIDEST = Dimens.width - 128;

const opensOnHold = (open: () => void) => ({
  onLongPress: open,
  delayLongPress: 500,
  ...menuKey(open),
});

function cornersOf({groupIndex, groupCount}: GroupedMessage, isOwn: boolean) {
  const side = isOwn ? 'Right' : 'Left';
  return {
    ...(groupIndex < groupCount - 1 && {[`borderTop${side}Radius`]: JOINED_CORNER}),
    ...(groupIndex > 0 && {[`borderBottom${side}Radius`]: JOINED_CORNER}),
  };
}

/** Every change of the list groups its messages anew, into new records. */
const isUnchanged = (before: ChatItemProps, now: ChatItemProps) =>
  before.fistItem === now.fistItem && shallowEqual(before.chat, now.chat);

export const ChatItem = memo(function ChatItem({chat, fistItem}: ChatItemProps) {
  const {sender, message, image, metaData, disabled, groupIndex} = chat;
  const ownId = Storage.user?.id;
  const isOwn = sender?.id === ownId;
  const seers = fistItem ? listOf(chat.userSeen).filter(user => user && user.id !== ownId) : [];
  const textColor = {color: isOwn ? Colors.white500 : Colors.ink900};

  return (
    <View style={[styles.item, groupIndex > 0 && styles.withinRun]}>
      <View aria-busy={Boolean(disabled)} style={[styles.row, disabled && styles.pending]}>
        <View style={styles.avatar}>
          {!isOwn && groupIndex === 0 && (
            <Avatar
              size={AVATAR}
              source={{uri: sender?.image ?? ''}}
              aria-label={sender?.name ?? undefined}
              onPress={() => pushToUserProfile({id: sender?.id})}
            />
          )}
        </View>
        <View style={[styles.parts, isOwn && styles.ownParts]}>
          <ChatProductMetaData data={metaData} style={styles.product} />
          {image && (disabled || isLink(image)) ? (
            <TapArea
              aria-label="Xem ảnh"
              onPress={() =>
                pushModal(Screens.ImageViewModal, {images: [{url: image}]}).catch(() => {})
              }
              {...(!disabled && opensOnHold(() => openPhotoMenu(image)))}
            >
              <LazyImage source={{uri: image}} fallback={Boolean(disabled)} style={styles.photo} />
            </TapArea>
          ) : null}
          {message ? (
            <Pressable
              {...opensOnHold(() => openTextMenu(message))}
              style={[styles.bubble, isOwn && styles.ownBubble, cornersOf(chat, isOwn)]}
            >
              <Mentions
                value={message}
                textStyle={[styles.text, textColor]}
                textMentionsStyle={[styles.mention, textColor]}
              />
            </Pressable>
          ) : null}
        </View>
      </View>
      {seers.length > 0 && (
        <View role="img" aria-label="Đã xem" style={styles.seen}>
          <ListAvatarUser data={seers} numberAvatar={3} size={16} marginAvatar={4} />
        </View>
      )}
    </View>
  );
}, isUnchanged);

const styles = StyleSheet.create({
  item: {paddingHorizontal: 12, paddingBottom: 16},
  withinRun: {paddingBottom: 4},
  row: {flexDirection: 'row', alignItems: 'flex-end'},
  pending: {opacity: 0.5},
  avatar: {width: AVATAR + 8},
  parts: {flex: 1, alignItems: 'flex-start', gap: 4},
  ownParts: {alignItems: 'flex-end'},
  product: {maxWidth: WIDEST},
  photo: {width: Dimens.width / 2, height: Dimens.width / 2, borderRadius: 14},
  bubble: {
    maxWidth: WIDEST,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 14,
    backgroundColor: Colors.ink50,
  },
  ownBubble: {backgroundColor: Colors.primaryB300},
  text: {...Typography['16r'], lineHeight: 22},
  mention: Fonts.fontMedium,
  seen: {alignSelf: 'flex-end', marginTop: 4},
});
