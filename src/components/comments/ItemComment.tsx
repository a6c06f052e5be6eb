import {Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import type {CommentRecord} from '@/api/posts';
import {Mentions} from '@/components/comments/mentions/Mentions';
import {openMention} from '@/components/comments/mentions/openMention';
import {LikeButton} from '@/components/elements';
import {TimeAgo} from '@/components/elements/TimeAgo';
import {Touchable} from '@/components/elements/Touchable';
import {getUserIndicator} from '@/components/elements/UserIndicator';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Avatar} from '@/components/images';
import {Image} from '@/components/images/Image';
import {USER_TYPES} from '@/config/constants/users';
import {pushModal, pushToUserProfile, showToast} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Colors, Constants, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {formatNumberInSingleLetterNotation} from '@/utils/numbers';
import {scale} from '@/utils/scaling';
import {isRecent} from '@/utils/timeAgo';
import {menuKey} from './menuKey';
import {openCommentMenu} from './openCommentMenu';
import {TextButton} from './TextButton';

type ItemCommentProps = Pick<
  CommentRecord,
  'id' | 'user' | 'content' | 'image' | 'imageRatio' | 'createdAt' | 'createAt' | 'isDisabled'
> & {
  isLiked: boolean;
  numberLike?: number | null;
  onPressLike: () => void;
  onPressReplyComment: () => void;
  onPressDelete: () => void;
  /** Called before the profile of the writer opens, or what is mentioned. */
  onPressUser?: () => void;
  /** Older comments show no time otherwise. */
  forceShowTime?: boolean;
  /** Says above the name what kind of user wrote it. */
  showUserLabel?: boolean;
  /** The style of the box around name and text. */
  commentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

const UNMARKED: unknown[] = [USER_TYPES.normal, USER_TYPES.student];

/** One comment or reply. A long press anywhere on it opens its menu. */
export function ItemComment({
  id,
  user,
  content,
  image,
  imageRatio,
  createdAt,
  createAt,
  isDisabled = false,
  isLiked,
  numberLike,
  onPressLike,
  onPressReplyComment,
  onPressDelete,
  onPressUser,
  forceShowTime = false,
  showUserLabel = false,
  commentStyle,
  style,
}: ItemCommentProps) {
  const openMenu = usePressDebounce(() => openCommentMenu({id, user, content}, onPressDelete));
  const openProfile = usePressDebounce(() => {
    if (!user?.id) {
      showToast({message: 'Không thể truy cập trang cá nhân của người dùng này!'});
      return;
    }
    onPressUser?.();
    pushToUserProfile({id: user.id});
  });
  const openImage = usePressDebounce(() => {
    pushModal(Screens.ImageViewModal, {images: [{url: image ?? ''}]}).catch(() => {});
  });
  const writtenAt = createdAt || createAt;
  const {indicate, label} = getUserIndicator(user?.type, scale(14));
  const menu = isDisabled
    ? undefined
    : {onLongPress: () => openMenu(), delayLongPress: LONG_PRESS, ...menuKey(openMenu)};

  return (
    <Pressable
      {...menu}
      accessible={false}
      tabIndex={-1}
      disabled={isDisabled}
      style={[styles.row, style]}
    >
      <Avatar
        key={user?.id}
        source={{uri: user?.avatar ?? ''}}
        size={scale(32)}
        indicator={indicate}
        disabled={isDisabled}
        onPress={openProfile}
        longPressOption={menu}
        aria-label={`Trang cá nhân của ${user?.name ?? ''}`}
      />
      <View style={styles.column}>
        <View style={[styles.box, commentStyle]}>
          {showUserLabel && label}
          <Touchable
            {...menu}
            role="link"
            disabled={isDisabled}
            onPress={() => openProfile()}
            style={styles.author}
          >
            <Text numberOfLines={1} style={styles.name}>
              {user?.name}
            </Text>
            {!UNMARKED.includes(user?.type) && (
              <View role="img" aria-label="Đã xác minh" style={styles.tick}>
                <Icon
                  source={IconAssets.blue_tick}
                  width={13}
                  height={13}
                  fill={Colors.primaryA500}
                />
              </View>
            )}
          </Touchable>
          {image ? (
            <Touchable
              {...menu}
              aria-label="Xem ảnh"
              onPress={() => openImage()}
              style={styles.picture}
            >
              <Image
                source={{uri: image}}
                recyclingKey={image}
                style={[styles.image, {height: PICTURE_WIDTH / (imageRatio || 1)}]}
              />
            </Touchable>
          ) : null}
          {content ? (
            <Mentions
              value={content}
              textStyle={styles.text}
              onPressTag={tag => {
                onPressUser?.();
                openMention(tag);
              }}
            />
          ) : null}
        </View>
        <View style={styles.footer}>
          {writtenAt && (forceShowTime || isRecent(writtenAt)) ? (
            <TimeAgo live hasSuffix={false} date={writtenAt} style={styles.time} />
          ) : null}
          <TextButton
            label={isLiked ? 'Đã thích' : 'Thích'}
            color={isLiked ? Colors.brandB : Colors.ink400}
            disabled={isDisabled}
            onPress={onPressLike}
          />
          <TextButton
            label="Trả lời"
            color={Colors.ink400}
            disabled={isDisabled}
            onPress={onPressReplyComment}
          />
          {numberLike != null && numberLike > 0 && (
            <LikeButton
              isLike
              disabled
              size={16}
              label={formatNumberInSingleLetterNotation(numberLike)}
              labelStyle={styles.likes}
              style={styles.badge}
            />
          )}
        </View>
      </View>
    </Pressable>
  );
}

const LONG_PRESS = 500;
const PICTURE_WIDTH = Constants.windowWidth / 4;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingHorizontal: 16, paddingTop: 8},
  column: {flex: 1, marginLeft: 8},
  box: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 4,
    backgroundColor: Colors.backgroundLight,
  },
  author: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', maxWidth: '100%'},
  name: {...Typography['16b'], flexShrink: 1, color: Colors.ink900},
  tick: {marginHorizontal: 4},
  picture: {alignSelf: 'flex-start', marginVertical: 4},
  image: {width: PICTURE_WIDTH, borderRadius: 4, backgroundColor: Colors.black200},
  text: {...Typography['16r'], color: Colors.ink900},
  footer: {flexDirection: 'row', alignItems: 'center', minHeight: 32, paddingLeft: 12, gap: 16},
  time: {...Typography['12r'], color: Colors.ink400},
  badge: {
    position: 'absolute',
    top: -12,
    right: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: Colors.red100,
    ...Colors.shadow_3,
  },
  likes: {...Typography['12r'], marginHorizontal: 2, marginBottom: 0},
});
