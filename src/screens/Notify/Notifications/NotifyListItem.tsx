/*
 * Draws one notification as a row: the actor's picture with a small badge, the texts and the age.
 * The group and the type choose the badge, while `read` decides the tint and what a screen reader
 * is told. The row keeps no state, so it changes only with the notification it is given.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {NotificationItem} from '@/api/chat/records';
import {TapArea} from '@/components/elements/TapArea';
import {TimeAgo} from '@/components/elements/TimeAgo';
import {Avatar} from '@/components/images/Avatar';
import {NOTIFY_GROUP, NOTIFY_TYPE} from '@/config/constants/notifications';
import {Colors, Typography} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';

const BADGES = {
  system: {Drawing: IconAssets.notify_filled, color: Colors.orange400},
  follow: {Drawing: IconAssets.user_filled, color: Colors.primaryB500},
  like: {Drawing: IconAssets.heart_filled, color: Colors.red500},
  otherSocial: {Drawing: IconAssets.chat, color: Colors.green700},
};

/**
 * The group is tested before the type, so a type counts only within the social group. A like there
 * gets the red heart, but the same type number in another group gets the system badge. Social
 * types other than follower and like share the chat drawing.
 */
function badgeOf({group, type}: NotificationItem) {
  if (group !== NOTIFY_GROUP.SOCIAL) return BADGES.system;
  if (type === NOTIFY_TYPE.social.follower) return BADGES.follow;
  return type === NOTIFY_TYPE.social.like ? BADGES.like : BADGES.otherSocial;
}

/**
 * `onPress` takes no argument: the list binds the notification to it, and the row needn't know
 * what opening means.
 */
type NotifyListItemProps = {notification: NotificationItem; onPress: () => void};

/** Who has done what, and how long ago. An unread row is tinted. */
export function NotifyListItem({notification, onPress}: NotifyListItemProps) {
  // Only a `read` of exactly 1 counts as read, so a row without the field is tinted and announced
  // as unread. `actor`, `data` and `time` may be missing too: the picture then gets an empty
  // address, and the age is left out.
  const {id, group, actor, data, time, read} = notification;
  const {Drawing, color} = badgeOf(notification);
  return (
    <TapArea onPress={onPress} style={[styles.row, read !== 1 && styles.unread]}>
      <Avatar
        size={48}
        owner={`${id} ${actor?.avatar}`}
        source={{uri: actor?.avatar ?? ''}}
        aria-label={read === 1 ? undefined : 'Chưa đọc'}
        indicator={
          <View style={[styles.badge, {backgroundColor: color}]}>
            <Drawing width={12} height={12} fill={Colors.white500} />
          </View>
        }
      />
      <View style={styles.texts}>
        {group === NOTIFY_GROUP.PUSH && data?.title ? (
          <Text style={styles.title}>{data.title}</Text>
        ) : null}
        <Text style={styles.message}>{data?.message}</Text>
        {time ? <TimeAgo date={time} hasSuffix={false} style={styles.time} /> : null}
      </View>
    </TapArea>
  );
}

/**
 * The badge is 24 wide including its border of 2 on each side, which leaves 20 for the drawing of
 * 12. The radius of 12 is half the width and makes it a circle.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: Colors.white500,
  },
  unread: {backgroundColor: Colors.primaryA50},
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.white500,
    borderRadius: 12,
  },
  texts: {flex: 1},
  title: {...Typography['16m'], color: Colors.ink900},
  message: {...Typography['16r'], color: Colors.ink900},
  time: {...Typography['12r'], color: Colors.ink400, marginTop: 4},
});
