/*
 * Renders one comment beneath a question: author, optional picture, optional text, age and a reply
 * button. The avatar and the name share one handler that opens the author's profile, while the
 * picture opens in a modal of its own. Replying is left to the parent through onPress, so this
 * component holds no state and sends nothing.
 */
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import type {CommentRecord} from '@/api/posts/records';
import {Mentions} from '@/components/comments/mentions/Mentions';
import {openMention} from '@/components/comments/mentions/openMention';
import {Button} from '@/components/elements/Button';
import {TapArea} from '@/components/elements/TapArea';
import {TimeAgo} from '@/components/elements/TimeAgo';
import {Avatar} from '@/components/images/Avatar';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {USER_TYPES} from '@/config/constants/users';
import {pushModal, pushToUserProfile, showToast} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {isNullOrEmpty} from '@/utils/validators';

/**
 * The comment may be absent, so a parent can pass the first entry of an empty list without
 * checking.
 */
type AnswerProps = {comment?: CommentRecord | null; onPress: () => void};

/**
 * Typed as plain numbers so that includes accepts whatever type a user carries.
 */
const UNVERIFIED: number[] = [USER_TYPES.normal, USER_TYPES.student];

/** The first answer to a question. */
export function Answer({comment, onPress}: AnswerProps) {
  // A quarter of the window: 100 in a window 400 wide. The hook has to run before the early return
  // below.
  const width = useWindowDimensions().width / 4;
  if (!comment || isNullOrEmpty(comment)) return null;
  const {user, image, content} = comment;
  // A user without a type counts as normal and gets no tick. Any type outside the list above does
  // get one.
  const isVerified = !UNVERIFIED.includes(user?.type ?? USER_TYPES.normal);

  // Without an id there is no profile to open, so a toast says so and the tap does not go
  // unanswered.
  function openProfile() {
    if (user?.id) pushToUserProfile({id: user.id});
    else showToast({message: 'Không thể truy cập trang cá nhân của người dùng này!'});
  }

  // The picture's height is its width divided by the ratio: 100 wide at ratio 2 gives 50. A
  // missing or zero ratio falls back to 1, a square, which also avoids dividing by zero.
  return (
    <View style={styles.row}>
      <Avatar
        source={{uri: user?.avatar ?? ''}}
        size={24}
        aria-label={`Trang cá nhân của ${user?.name ?? ''}`}
        onPress={openProfile}
      />
      <View style={styles.body}>
        <TapArea role="link" onPress={openProfile} style={styles.author}>
          <Text numberOfLines={1} style={styles.name}>
            {user?.name}
          </Text>
          {isVerified && (
            <View role="img" aria-label="Đã xác minh">
              <Icon source={IconAssets.blue_tick} width={13} height={13} />
            </View>
          )}
        </TapArea>
        {image ? (
          <TapArea
            aria-label="Xem ảnh"
            onPress={() =>
              pushModal(Screens.ImageViewModal, {images: [{url: image}]}).catch(() => {})
            }
            style={{width}}
          >
            <LinkedPicture
              url={image}
              style={{width, height: width / (comment.imageRatio || 1), borderRadius: 8}}
            />
          </TapArea>
        ) : null}
        {content ? (
          <Mentions value={content} textStyle={styles.text} onPressTag={openMention} />
        ) : null}
        <View style={styles.footer}>
          <TimeAgo
            date={comment.createdAt ?? comment.createAt ?? 0}
            hasSuffix={false}
            style={styles.note}
          />
          <Button label="Trả lời" labelStyle={[styles.note, Typography['12m']]} onPress={onPress} />
        </View>
      </View>
    </View>
  );
}

/**
 * The left margin of 40 lines the answer up with the question's bubble: its 32 wide avatar plus
 * the gap of 8. In the author row only the name shrinks, so a long one is cut off and the tick
 * stays visible.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 8, marginLeft: 40},
  body: {flex: 1, gap: 2},
  author: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  name: {...Typography['14m'], flexShrink: 1, color: Colors.ink900},
  text: {...Typography['14r'], color: Colors.ink900},
  footer: {flexDirection: 'row', alignItems: 'center', gap: 16},
  note: {...Typography['12r'], color: Colors.ink400},
});
