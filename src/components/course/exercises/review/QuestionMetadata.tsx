// The head of a page in the review of an attempt. Its sound and video go on until that page is left.
import {StyleSheet, Text, View} from 'react-native';
import type {QuestionContext} from '@/api/exercises/records';
import {ContextVideo} from '@/components/video/ContextVideo';
import {CONTEXT_TYPE} from '@/config/constants/practices';
import {textBold, textPrimary, theme} from '@/theme';
import {scale} from '@/utils/scaling';
import {isNullOrEmpty} from '@/utils/validators';
import {AudioBox} from '../ContextAudio';
import {ContextComplex} from '../ContextComplex';
import {ContextFlashCard} from '../ContextFlashCard';
import {ContextImage} from '../ContextImage';
import {ContextText} from '../ContextText';

const SKIP = 20;

type QuestionMetadataProps = {
  context?: QuestionContext | null;
  problem: string;
  /** The place of the page in the review. */
  index: number;
};

export function QuestionMetadata({context, problem, index}: QuestionMetadataProps) {
  const renderEntry = (entry: QuestionContext) => renderContextContent(entry, index);
  return (
    <View style={styles.head}>
      {context?.type === CONTEXT_TYPE.multiple ? (
        <ContextComplex content={context.content} renderEntry={renderEntry} />
      ) : (
        context && renderEntry(context)
      )}
      <Text style={styles.problem}>{problem}</Text>
    </View>
  );
}

function renderContextContent(context: QuestionContext, index: number) {
  const emptyBox = isNullOrEmpty(context.content) && <View style={[styles.box, styles.grey]} />;
  switch (context.type) {
    case CONTEXT_TYPE.text:
      return (
        emptyBox || (
          <ContextText
            content={context.content}
            containerStyle={styles.grey}
            textStyle={textPrimary}
          />
        )
      );
    case CONTEXT_TYPE.image:
      return emptyBox || <ContextImage content={context.content} />;
    case CONTEXT_TYPE.audio:
      return <AudioBox content={context.content} pageIndex={index} />;
    case CONTEXT_TYPE.video:
      return <QuestionVideoContext videoUrl={context.content ?? ''} index={index} />;
    case CONTEXT_TYPE.flashCard:
      return <ContextFlashCard content={context.content} />;
    case CONTEXT_TYPE.multiple:
      return <ContextComplex content={context.content} />;
    default:
      return null;
  }
}

const QuestionVideoContext = ({videoUrl, index}: {videoUrl: string; index: number}) => (
  <View style={[styles.box, styles.video]}>
    <ContextVideo
      videoUrl={videoUrl}
      pageIndex={index}
      skipSeconds={SKIP}
      canSkipToEnd
      togglesControls
      showSkipBackward
      showSkipForward
      useAndroidFullscreenModal
      shouldAlertVideoError={false}
      style={styles.player}
    />
  </View>
);

const styles = StyleSheet.create({
  head: {marginTop: 16, marginBottom: 24},
  box: {height: scale(176), marginHorizontal: 16, marginBottom: 24, borderRadius: 6},
  grey: {backgroundColor: theme.BORDER_COLOR},
  video: {marginBottom: 16, borderRadius: 8, overflow: 'hidden'},
  player: {width: '100%', height: '100%'},
  problem: {...textBold, marginHorizontal: 16},
});
