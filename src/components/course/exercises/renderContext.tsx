import {StyleSheet, View} from 'react-native';
import type {QuestionContext} from '@/api/exercises/records';
import {ContextVideo} from '@/components/video/ContextVideo';
import {CONTEXT_TYPE} from '@/config/constants/practices';
import {ContextAudio} from './ContextAudio';
import {ContextFlashCard} from './ContextFlashCard';
import {ContextImage} from './ContextImage';
import {ContextText} from './ContextText';

/** Draws a context by its type; nothing for a list of them or an unknown type. */
export function renderContext(context: QuestionContext) {
  switch (context.type) {
    case CONTEXT_TYPE.text:
      return <ContextText content={context.content} />;
    case CONTEXT_TYPE.image:
      return <ContextImage content={context.content} />;
    case CONTEXT_TYPE.video:
      return (
        <View style={styles.video}>
          <ContextVideo
            videoUrl={context.content ?? ''}
            useAndroidFullscreenModal
            shouldAlertVideoError={false}
            style={styles.player}
          />
        </View>
      );
    case CONTEXT_TYPE.audio:
      return <ContextAudio content={context.content} />;
    case CONTEXT_TYPE.flashCard:
      return <ContextFlashCard content={context.content} />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  video: {
    aspectRatio: 16 / 9,
    marginHorizontal: 16,
    marginBottom: 16,
    borderRadius: 8,
    overflow: 'hidden',
  },
  player: {width: '100%', height: '100%'},
});
