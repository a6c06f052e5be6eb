/*
 * Draws the text, topics and media of a post in one of two layouts. Markdown posts get the long
 * read with the topics after it; other posts get the topics first and then PostText, which puts a
 * short text without media on a colour and gives the rest as plain content. The media come last in
 * both.
 */
import {memo, useCallback} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {PostRecord} from '@/api/posts';
import type {TextTag} from '@/components/comments/mentions/markup';
import {openMention} from '@/components/comments/mentions/openMention';
import {LightContent, PostCardTextColor, TagsTopic} from '@/components/PostCards';
import {titleOf} from '@/components/PostCards/cardText';
import {PostMedia} from '@/components/PostCards/PostMedia';
import {POST_EDIT_MODE} from '@/config/constants/content';
import {Colors, Typography} from '@/theme';
import {ContentMarkdown} from './ContentMarkdown';

/** A text up to this long stands on a colour when there is no picture. */
const SHORT_TEXT = 150;

type PostBodyProps = {
  post: PostRecord;
  /** The colour behind a short text; the list that opened the post has chosen it. */
  color?: string;
  onPressMedia: (index: number) => void;
  onEngage: (action: string) => void;
};

/** What the post says and shows. */
export const PostBody = memo(function PostBody({
  post,
  color,
  onPressMedia,
  onEngage,
}: PostBodyProps) {
  // Also decides on the video player below: a post whose ad has an id gets none, unless it is
  // markdown.
  const isMarkdown = post.editMode === POST_EDIT_MODE.textMarkDown;
  const topics = <TagsTopic tags={post.topics} disabled />;
  return (
    <>
      {isMarkdown ? (
        <>
          <ContentMarkdown post={post} />
          {topics}
        </>
      ) : (
        <>
          {topics}
          <PostText post={post} color={color} onEngage={onEngage} />
        </>
      )}
      <PostMedia
        postId={post.id}
        images={post.images}
        videos={post.videos}
        onPressItem={onPressMedia}
        showVideoPlayer={isMarkdown || !post.ads?.id}
      />
    </>
  );
});

function PostText({post, color, onEngage}: Omit<PostBodyProps, 'onPressMedia'>) {
  const content = post.content ?? '';
  // Opens the mention and also counts as engagement. The identity changes just with onEngage,
  // which spares the text components needless new props.
  const openTag = useCallback(
    (tag: TextTag) => {
      openMention(tag);
      onEngage('Press content tag');
    },
    [onEngage],
  );
  // With no media, 150 characters still stand on a colour and 151 don't. One picture or video is
  // enough to make even a text of one character plain.
  if (post.videos?.length || post.images?.length || content.length > SHORT_TEXT) {
    const title = post.title === 'none' ? '' : post.title;
    return <LightContent showFull title={title} content={content} onPressTag={openTag} />;
  }
  // Unlike the plain branch, this one takes its title from titleOf, which can fall back: an empty
  // title with seoTitle 'B' shows B, whereas the title 'none' shows nothing.
  const title = titleOf(post);
  return (
    <View>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <PostCardTextColor data={content} color={color} onPressTag={openTag} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    ...Typography['16m'],
    color: Colors.ink900,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
});
