/*
 * Lays out a long read from top to bottom and redraws it only when one of the four fields it shows
 * has changed. A post object renewed for some other reason, such as a new count, leaves the costly
 * markdown alone.
 */
import {memo} from 'react';
import {StyleSheet, Text} from 'react-native';
import type {PostRecord} from '@/api/posts';
import {TextMarkDown} from '@/components/elements/TextMarkDown';
import {Colors, Typography} from '@/theme';
import {PostQuickView} from './PostQuickView';

/**
 * A field added here must also go into the comparison passed to memo, or a change in it alone
 * won't be drawn. Headings are compared by reference.
 */
type ContentMarkdownProps = {
  post: Pick<PostRecord, 'title' | 'sapo' | 'contentHeadings' | 'content'>;
};

/** A long read: its title, lead, headings and text. */
export const ContentMarkdown = memo(
  function ContentMarkdown({post}: ContentMarkdownProps) {
    return (
      <>
        {post.title && post.title !== 'none' ? (
          <Text role="heading" aria-level={1} style={styles.title}>
            {post.title}
          </Text>
        ) : null}
        <TextMarkDown text={post.sapo} />
        <PostQuickView headings={post.contentHeadings} />
        <TextMarkDown text={post.content} />
      </>
    );
  },
  ({post: before}, {post: after}) =>
    before.title === after.title &&
    before.sapo === after.sapo &&
    before.contentHeadings === after.contentHeadings &&
    before.content === after.content,
);

const styles = StyleSheet.create({
  title: {
    ...Typography['16m'],
    color: Colors.ink900,
    letterSpacing: -0.15,
    marginHorizontal: 12,
  },
});
