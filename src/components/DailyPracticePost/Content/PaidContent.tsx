// Articles and stories: whole for those who may read them, their beginning and an offer for others.
import {StyleSheet, View} from 'react-native';
import {blocksOf, fieldsOf, type PracticeDetailRecord} from '@/api/practice/records';
import {CoursePremiumAdsBanner} from '@/components/course/banners/CoursePremiumAdsBanner';
import {UpgradeCoursePremiumBanner} from '@/components/course/banners/UpgradeCoursePremiumBanner';
import {isPracticeLocked} from '@/components/course/coursePractice/rules';
import {Afterwards} from '@/components/elements/Afterwards';
import {Picture} from '@/components/images/Picture';
import {ResizeImage} from '@/components/images/ResizeImage';
import {REGISTER_TRIAL_COURSE_SOURCE} from '@/config/constants/courses';
import {Colors} from '@/theme';
import {Dimens, scale} from '@/utils/scaling';
import {isLink} from '@/utils/validators';
import {courseIdOf, LockedBox, OpenBox} from '../EnrolmentBox';
import {type OnLinkPress, PracticePostMarkdownContent} from './PracticePostMarkdownContent';
import {articlePreview, isText, storyPreview} from './previews';

export type ContentProps = {practice: PracticeDetailRecord; onLinkPress?: OnLinkPress};

/** So many blocks of an article fill the screen when it opens. */
const BLOCKS_IN_VIEW = 2;

/**
 * Passed to the open and the locked box alike, for stories and articles.
 */
const source = REGISTER_TRIAL_COURSE_SOURCE.practicePostDetailText;
/**
 * The text and the offers both ask this one rule, so a shortened text comes with the locked offers
 * and a whole one with the open box.
 */
const isLocked = ({courseStatus, trial}: PracticeDetailRecord) =>
  isPracticeLocked(courseStatus, trial);

/**
 * A story is one text with an optional cover. When it is locked, only the result of storyPreview
 * reaches the markdown, and a missing text counts as empty.
 */
export function PracticePostStoryContent({practice, onLinkPress}: ContentProps) {
  const {image, text} = fieldsOf(practice.content);
  return (
    <>
      {image ? <Picture source={{uri: image}} style={styles.cover} /> : null}
      <CoursePremiumAdsBanner data={{courseId: courseIdOf(practice)}} />
      <PracticePostMarkdownContent
        title={practice.name}
        content={isLocked(practice) ? storyPreview(text ?? '') : text}
        onLinkPress={onLinkPress}
      />
      <Offers practice={practice} />
    </>
  );
}

export function PracticePostArticleContent({practice, onLinkPress}: ContentProps) {
  const blocks = blocksOf(practice.content) ?? [];
  // The first block that is not text, wherever it stands in the article.
  const picture = blocks.find(block => !isText(block));
  // At most two blocks: the picture, if its content is a link, and one text made from the article.
  // The picture comes first even when the article opens with text.
  const preview = [
    ...(picture && isLink(picture.content) ? [picture] : []),
    {type: 1, content: articlePreview(blocks)},
  ];
  const drawn = (isLocked(practice) ? preview : blocks).map((block, index) => {
    // The type is part of the key, so when the whole article replaces the preview, a place that
    // turns from picture to text is mounted anew.
    const key = `${index}-${block.type}`;
    return isText(block) ? (
      <PracticePostMarkdownContent key={key} content={block.content} onLinkPress={onLinkPress} />
    ) : (
      <View key={key} style={styles.column}>
        <ResizeImage
          url={block.content ?? ''}
          width={Dimens.width - 32}
          stylesImage={styles.picture}
        />
      </View>
    );
  });
  // Of five blocks, the title and the first two are drawn directly, and the other three go into
  // Afterwards with the offers. A locked preview fits into the first two, which leaves only the
  // offers there.
  return (
    <>
      <CoursePremiumAdsBanner data={{courseId: courseIdOf(practice)}} />
      <PracticePostMarkdownContent title={practice.name} />
      {drawn.slice(0, BLOCKS_IN_VIEW)}
      <Afterwards>
        {drawn.slice(BLOCKS_IN_VIEW)}
        <Offers practice={practice} />
      </Afterwards>
    </>
  );
}

/**
 * Closes both kinds of content: the open box for those who may read it all, and the upgrade banner
 * with the locked box for others.
 */
function Offers({practice}: ContentProps) {
  if (!isLocked(practice)) return <OpenBox practice={practice} source={source} />;
  return (
    <>
      <UpgradeCoursePremiumBanner data={{courseId: courseIdOf(practice)}} />
      <LockedBox practice={practice} source={source} />
    </>
  );
}

/**
 * The column's margin of 16 on each side matches the picture width of Dimens.width - 32: a screen
 * 390 wide gives a picture of 358.
 */
const styles = StyleSheet.create({
  cover: {width: '100%', height: scale(277), backgroundColor: Colors.ink50},
  column: {marginHorizontal: 16},
  picture: {borderRadius: 12},
});
