// A dialogue in which the learner speaks her part. The mark is the share of her lines that passed.
import {useEffect, useReducer, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {ConversationContent} from '@/api/english/records';
import {ListenAndRepeatResult} from '@/components/course/speech/ListenAndRepeatResult';
import {VoiceRecorder, type VoiceRecorderHandle} from '@/components/course/speech/VoiceRecorder';
import {whenScored} from '@/components/course/speech/whenScored';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {ScreenHeader} from '@/components/elements/ScreenHeader';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {goBack} from '@/navigation/goBack';
import {Colors} from '@/theme';
import {judge} from '../Practice/marks';
import {seeProgress, useKeepProgress} from '../Practice/progress';
import {usePracticeContent} from '../Practice/usePracticeContent';
import {type PracticeProps, usePracticeEnd} from '../Practice/usePracticeEnd';
import {
  advance,
  begin,
  type Conversation,
  markOf,
  messageQuestionOf,
  percentOf,
  resume,
} from './conversation';
import {EnglishConversations} from './EnglishConversations';
import {DialogueProgress, ListeningAgain, QuestionJoinWords} from './panels';

/** Milliseconds for which the score of a passed retry stays. */
const PRAISE_TIME = 1000;

export function EnglishExercisesChatBox(props: PracticeProps) {
  const {isLoading, data, hasFailed, retry} = usePracticeContent<ConversationContent>(
    props.practiceId,
  );
  if (hasFailed) return <LoadFailed onRetry={retry} onBack={() => goBack(props.componentId)} />;
  // The conversation begins anew when its script has come.
  return (
    <Dialogue
      key={String(isLoading)}
      isLoading={isLoading}
      content={data?.content}
      practice={props}
    />
  );
}

type DialogueProps = {
  isLoading: boolean;
  content?: ConversationContent | null;
  practice: PracticeProps;
};

function Dialogue({isLoading, content, practice}: DialogueProps) {
  const {bottom} = useSafeAreaInsets();
  const [earlier] = useState(() =>
    resume(content, seeProgress<Conversation>(practice.practiceId, begin())),
  );
  const [conversation, take] = useReducer(advance, earlier ?? begin(content));
  useKeepProgress(practice.practiceId, content && conversation);
  const recorder = useRef<VoiceRecorderHandle>(null);
  const end = usePracticeEnd(practice, () => markOf(conversation));
  const {scriptChats, shown, result} = conversation;
  const messageQuestion = messageQuestionOf(conversation);
  const percent = percentOf(conversation);

  useEffect(() => {
    if (!result?.isRetry || !result.isRight) return;
    const timer = setTimeout(() => take({type: 'goOn'}), PRAISE_TIME);
    return () => clearTimeout(timer);
  }, [result]);

  async function onPressEnd() {
    if (await whenScored()) await end.finish();
  }

  function renderPanel() {
    if (result) {
      return (
        <ListenAndRepeatResult
          textScore={result.textScore}
          mouthShapeImage={result.line.mouthShapeImage}
          mouthShapeVideo={result.line.mouthShapeVideo}
          onPressRetry={() => take({type: 'speakAgain'})}
          onPressNext={() => take({type: 'goOn'})}
        />
      );
    }
    if (!messageQuestion) return null;
    return (
      <>
        <QuestionJoinWords askProblem={messageQuestion.askProblem} />
        <VoiceRecorder
          ref={recorder}
          sentenceToScore={messageQuestion.messageText ?? ''}
          isShowBtnBack={false}
          isShowBtnNext={false}
          onSpeechRecognized={({response}) =>
            take({type: 'spoken', textScore: response.textScore, isRight: judge(response)})
          }
        />
      </>
    );
  }

  return (
    <View style={[styles.screen, {paddingBottom: bottom}]}>
      <ScreenHeader title="Phản xạ đa chiều" onBack={end.askToLeave} />
      {isLoading ? (
        <ProgressBar style={styles.loading} />
      ) : (
        <>
          <DialogueProgress percent={percent} />
          <EnglishConversations
            dialogue={scriptChats.slice(0, shown)}
            heard={earlier?.shown}
            onPressRetryItem={({id}) => {
              // An attempt that is under way would be scored against the other line.
              recorder.current?.cancelRecogn();
              take({type: 'retryLine', id});
            }}
          />
          {renderPanel()}
          {percent === 100 && <ListeningAgain onPressEnd={onPressEnd} />}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  loading: {flex: 1},
});
