/*
 * Draws a question in a bubble and passes its first comment to Answer below. Almost every tap ends
 * in the same debounced function, which logs the event and then opens the post; mentions, and the
 * author and picture of the answer, have handlers of their own. It keeps no state: what it shows
 * comes from the post in its props.
 */
import {memo} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import type {PostRecord} from '@/api/posts/records';
import {listOf} from '@/api/records';
import {openMention} from '@/components/comments/mentions/openMention';
import {TimeAgo} from '@/components/elements/TimeAgo';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Avatar} from '@/components/images/Avatar';
import {LightContent} from '@/components/PostCards/LightContent';
import {pushToPostDetail} from '@/navigation';
import {Colors, Typography} from '@/theme';
import {type Engaging, section} from '../section';
import {Answer} from './Answer';

/** A question with its first answer. A tap opens the whole discussion. */
export const QuestionItem = memo(function QuestionItem({
  post,
  logEngagementEvent,
}: Engaging & {post: PostRecord}) {
  // One debounced function serves the surrounding area, the avatar, the text and the reply button,
  // so quick taps on different parts also share a single guard against opening the post twice.
  // Callers wrap it in an arrow function, which keeps the press event from being passed on as an
  // argument.
  const open = usePressDebounce(() => {
    logEngagementEvent('Click view QnA');
    pushToPostDetail(post.id);
  });
  // The outer area is not accessible and has no tab stop, because otherwise a screen reader would
  // take the whole item for one element and hide the buttons inside. The avatar and the text lead
  // to the same place. A post without comments passes undefined to Answer, which then draws
  // nothing.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => open()} style={styles.item}>
      <View style={styles.row}>
        <Avatar
          source={{uri: post.user?.avatar ?? ''}}
          size={32}
          indicator={
            <View aria-hidden style={styles.badge}>
              <Text allowFontScaling={false} style={styles.mark}>
                ?
              </Text>
            </View>
          }
          onPress={() => open()}
          aria-label="Xem câu hỏi"
        />
        <View style={styles.bubble}>
          <View style={section.row}>
            <Text numberOfLines={1} style={styles.name}>
              {post.user?.name}
            </Text>
            <TimeAgo date={post.createdAt ?? 0} style={styles.age} />
          </View>
          <LightContent
            showFull
            title={post.title ?? ''}
            content={post.content ?? ''}
            onPress={() => open()}
            onPressTag={openMention}
            containerStyle={styles.content}
            style={styles.content}
            contentStyle={Typography['14r']}
          />
        </View>
      </View>
      <Answer comment={listOf(post.comments)[0]} onPress={() => open()} />
    </Pressable>
  );
});

/**
 * The square top left corner points the bubble at the avatar. The zeros in content clear the
 * spacing of LightContent, so only the bubble's own padding applies.
 */
const styles = StyleSheet.create({
  item: {gap: 6},
  row: {flexDirection: 'row', gap: 8},
  badge: {
    position: 'absolute',
    top: -3,
    right: -3,
    width: 15,
    height: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.white500,
    backgroundColor: Colors.orange400,
  },
  mark: {...Typography['10b'], color: Colors.white500},
  bubble: {
    flex: 1,
    padding: 10,
    borderRadius: 12,
    borderTopLeftRadius: 0,
    backgroundColor: Colors.gray6,
  },
  name: {...Typography['14m'], flexShrink: 1, color: Colors.ink900},
  age: {...Typography['12r'], color: Colors.ink400},
  content: {marginHorizontal: 0, marginVertical: 0, paddingHorizontal: 0, paddingVertical: 0},
});
