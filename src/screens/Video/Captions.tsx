// The text of a video post: its beginning, and the whole of it.
import {LinearGradient} from 'expo-linear-gradient';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {PostRecord} from '@/api/posts';
import {readableText} from '@/components/comments/mentions/markup';
import {openMention} from '@/components/comments/mentions/openMention';
import {Touchable} from '@/components/elements/Touchable';
import {textLink} from '@/components/elements/Touchable/browserGaps';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {LightContent, TagsTopic} from '@/components/PostCards';
import {pushToUserProfile} from '@/navigation';
import {Colors, Typography, theme} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {firstOf} from '@/utils/texts';
import {paging} from './paging';

const SHORT_LENGTH = 70;
const LINE = ['rgba(255, 255, 255, 0.75)', 'transparent'] as const;
/**
 * The points are fractions of the gradient's own size, so the line fades out from its left end to
 * its right, whatever its width.
 */
const TO_THE_RIGHT = {start: {x: 0, y: 0}, end: {x: 1, y: 0}};

/**
 * Line breaks become spaces before the text is cut, so that the beginning runs on as one piece.
 * `\r\n` stands first in the pattern, or such a break would turn into two spaces. Missing content
 * counts as an empty text.
 */
const beginningOf = (content?: string | null) =>
  firstOf(readableText(content ?? '').replace(/\r\n|\n|\r/g, ' '), SHORT_LENGTH);

/**
 * Heads both captions. The user may be missing: the name is then empty, and a press does nothing.
 */
function Author({user}: Pick<PostRecord, 'user'>) {
  const press = usePressDebounce(() => {
    if (user) pushToUserProfile(user);
  });
  return (
    <>
      <Touchable role="link" onPress={() => press()} style={styles.author}>
        <Text numberOfLines={1} style={styles.name}>
          {user?.name}
        </Text>
        {user?.hasTick ? <Icon source={IconAssets.blue_tick} width={22} height={22} /> : null}
      </Touchable>
      <LinearGradient colors={LINE} {...TO_THE_RIGHT} style={styles.line} />
    </>
  );
}

/**
 * `onPressMore` belongs to the whole text, so a press on the beginning opens the full caption just
 * as one on the last words does.
 */
type ShortCaptionProps = {post: PostRecord; onPressMore: () => void};

/** A post of which only the id is known yet has none. */
export const ShortCaption = ({post, onPressMore}: ShortCaptionProps) =>
  !post.user && !post.content ? null : (
    <>
      <Author user={post.user} />
      <Text onPress={onPressMore} style={styles.text}>
        {beginningOf(post.content)}...
        <Text {...textLink} style={styles.more}>
          Xem thêm
        </Text>
      </Text>
    </>
  );

type FullCaptionProps = {
  post: PostRecord;
  onPressLess: () => void;
  /** Hears how high the whole text is. */
  onMeasure: (height: number) => void;
};

/**
 * The text scrolls between the author and the button that shortens it, so both stay in view. The
 * height is taken from the inner `View`, because the layout of the `ScrollView` tells only how
 * much room it was given; it is heard again whenever the content changes its height. A title of
 * `none` counts as no title.
 */
export const FullCaption = ({post, onPressLess, onMeasure}: FullCaptionProps) => (
  <>
    <Author user={post.user} />
    <ScrollView nestedScrollEnabled indicatorStyle="white" style={[styles.scroll, paging.inside]}>
      <View onLayout={({nativeEvent}) => onMeasure(nativeEvent.layout.height)}>
        <LightContent
          showFull
          title={post.title === 'none' ? '' : post.title}
          content={post.content}
          onPressTag={openMention}
          containerStyle={styles.content}
          style={styles.text}
        />
        <TagsTopic tags={post.topics} containerStyle={styles.topics} textStyle={styles.topic} />
      </View>
    </ScrollView>
    <Touchable hitSlop={8} onPress={onPressLess} style={styles.less}>
      <Text style={styles.more}>Rút gọn</Text>
    </Touchable>
  </>
);

/**
 * `scroll` fills the height that the author and the button leave, so the full caption needs a
 * parent of limited height. In `author`, the limit on the width and the shrinking name keep the
 * tick visible beside a long name, and `alignSelf` keeps the area to press no wider than its
 * content.
 */
const styles = StyleSheet.create({
  author: {
    minHeight: 32,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
  },
  name: {...Typography['16m'], flexShrink: 1, marginRight: 4, color: Colors.white500},
  line: {height: 1, marginBottom: 8},
  text: {...Typography['14r'], color: Colors.white500},
  more: {...Typography['14b'], color: Colors.white500},
  scroll: {flex: 1},
  content: {paddingHorizontal: 0, paddingVertical: 0},
  topics: {paddingHorizontal: 0},
  topic: {...Typography['14r'], color: theme.PRIMARY_COLOR},
  less: {alignSelf: 'flex-end', paddingVertical: 8},
});
