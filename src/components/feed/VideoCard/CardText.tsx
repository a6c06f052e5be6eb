/*
 * Shows the title and a shortened text of a post, and swaps in the full text on a tap. The length
 * of the trimmed text decides two things: whether the text is cut, and whether the topics find
 * room below it. Markdown posts go another way and show their short description first.
 */
import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import type {PostRecord} from '@/api/posts';
import {readableText} from '@/components/comments/mentions/markup';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {titleOf} from '@/components/PostCards/cardText';
import {TopicLine} from '@/components/PostCards/TopicLine';
import {POST_EDIT_MODE} from '@/config/constants/content';
import {Colors, Typography} from '@/theme';
import {firstOf} from '@/utils/texts';

/**
 * In characters, line breaks included. Exactly 200 still show whole; 201 are cut.
 */
const LIMIT = 200;

/**
 * Trims each line by itself, so the line breaks stay and spaces at the edges do not use up the
 * limit.
 */
const trimLines = (text: string) =>
  text
    .split('\n')
    .map(line => line.trim())
    .join('\n');

/** Title and text of the post, cut until it is tapped, and the topics where there is room. */
export function CardText({post}: {post: PostRecord}) {
  // Goes one way: nothing here folds the text again.
  const [isExpanded, setIsExpanded] = useState(false);
  const expand = usePressDebounce(() => setIsExpanded(true));
  const title = titleOf(post);
  const content = readableText(post.content ?? '');
  // Serves the measuring and the summary. The expanded view shows `content`, with its lines
  // untrimmed.
  const trimmed = trimLines(content);
  const isLong = trimmed.length > LIMIT;
  const isMarkdown = post.editMode === POST_EDIT_MODE.textMarkDown;
  const summary = isMarkdown ? (post.shortDescription ?? '') : firstOf(trimmed, LIMIT);
  // A markdown post counts as cut however short it is, since its summary is not its text: content
  // '## b' with the description 'Tóm tắt' first reads 'Tóm tắt... Đọc thêm'. Without a description
  // the link to read on still shows.
  const isCut = !isExpanded && (isMarkdown || isLong);

  // The role and the tab stop are there while something is left to unfold. The topics depend on
  // the length alone, so expanding a long text does not bring them in.
  return (
    <>
      <Touchable
        role={isCut ? 'button' : 'none'}
        aria-expanded={isCut ? false : undefined}
        tabIndex={isCut ? 0 : -1}
        activeOpacity={1}
        onPress={() => expand()}
      >
        {title ? <Text style={styles.title}>{title}</Text> : null}
        {(isExpanded ? content : summary) || isCut ? (
          <Text style={styles.text}>
            {isExpanded ? content : summary}
            {isCut && (
              <>
                {'... '}
                <Text style={styles.more}>Đọc thêm</Text>
              </>
            )}
          </Text>
        ) : null}
      </Touchable>
      {!isLong && post.topics?.length ? <TopicLine topics={post.topics} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  title: {...Typography['16b'], color: Colors.ink900, paddingHorizontal: 16, paddingBottom: 4},
  text: {...Typography['16r'], color: Colors.ink900, paddingHorizontal: 16, paddingBottom: 8},
  more: {color: Colors.ink400},
});
