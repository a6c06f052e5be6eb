/*
 * Chooses one way to show the text of a practice, and the order of the tests decides. A configured
 * web page wins over everything, then come the article and story components for paid content, and
 * what remains is a plain title and text. That last text is drawn as Markdown or as light content,
 * depending on the edit mode of the post.
 */
import {memo} from 'react';
import {StyleSheet} from 'react-native';
import {blocksOf, fieldsOf, type PracticeDetailRecord} from '@/api/practice/records';
import {listOf} from '@/api/records';
import {LightContent} from '@/components/PostCards/LightContent';
import {POST_EDIT_MODE} from '@/config/constants/content';
import {PRACTICE_TYPE} from '@/config/constants/practices';
import {Storage} from '@/session/Storage';
import {LandingPage} from './LandingPage';
import {
  type ContentProps,
  PracticePostArticleContent,
  PracticePostStoryContent,
} from './PaidContent';
import {PracticePostMarkdownContent} from './PracticePostMarkdownContent';

/** The remote configuration gives some video practices a web page in place of their text. */
function landingPageOf({id, type, content}: PracticeDetailRecord) {
  // Only a knowledge practice with a postId or a light practice with a video goes on to the
  // lookup. The id is compared strictly, so an entry with '5' does not match a practice with 5.
  const {postId, video} = fieldsOf(content);
  const hasVideo =
    (type === PRACTICE_TYPE.knowledge && postId) || (type === PRACTICE_TYPE.light && video);
  if (!hasVideo) return undefined;
  return listOf(Storage.configDovudeviPracticeLDP).find(entry => entry?.practiceID === id)?.url;
}

/** What there is to read in a practice. */
export const PracticePostDetailContent = memo(function PracticePostDetailContent(
  props: ContentProps,
) {
  const {type, name, guide, content, post} = props.practice;
  const landingPage = landingPageOf(props.practice);
  if (landingPage) return <LandingPage url={landingPage} />;
  if (type === PRACTICE_TYPE.article && blocksOf(content)) {
    return <PracticePostArticleContent {...props} />;
  }
  // This asks whether the field is there, not whether it is filled. A story without it falls
  // through to the post or the guide.
  if (type === PRACTICE_TYPE.story && 'text' in fieldsOf(content)) {
    return <PracticePostStoryContent {...props} />;
  }
  // With || an empty title or content also gives way to the name or the guide, not just a missing
  // one.
  const text = {title: post?.title || name, content: post?.content || guide};
  return post?.editMode === POST_EDIT_MODE.textMarkDown ? (
    <PracticePostMarkdownContent {...text} onLinkPress={props.onLinkPress} />
  ) : (
    <LightContent {...text} showFull containerStyle={styles.plain} />
  );
});

const styles = StyleSheet.create({plain: {paddingTop: 16, paddingBottom: 8}});
