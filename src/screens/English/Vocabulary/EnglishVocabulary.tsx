// A stack of words to say aloud. The mark is the share of them that the learner said well.
import {useMemo, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';
import type {VocabularyCard} from '@/api/english/records';
import {type Id, listOf} from '@/api/records';
import {ListenAndRepeatResult} from '@/components/course/speech/ListenAndRepeatResult';
import {VoiceRecorder, type VoiceRecorderHandle} from '@/components/course/speech/VoiceRecorder';
import {EmptyList} from '@/components/elements/EmptyList';
import {ScreenHeader} from '@/components/elements/ScreenHeader';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {Loading} from '@/components/placeholders/Loading';
import {goBack} from '@/navigation/goBack';
import type {SpeechScore, SpeechScoreResult} from '@/platform/voiceRecognizer/types';
import {selectToolTip} from '@/store/english/slices';
import {Colors} from '@/theme';
import {judge, type Outcomes, totalMark} from '../Practice/marks';
import {seeProgress, useKeepProgress} from '../Practice/progress';
import {usePracticeContent, useSelectPractice} from '../Practice/usePracticeContent';
import {type PracticeProps, usePracticeEnd} from '../Practice/usePracticeEnd';
import {EnglishVocabularyCard, STACK_TOP} from './EnglishVocabularyCard';
import {EnglishVocabularyToolTip} from './EnglishVocabularyToolTip';

const HEADER_HEIGHT = 48;

type Progress = {curIndex: number; markQuestions: Outcomes};

const AT_FIRST: Progress = {curIndex: 0, markQuestions: {}};

/** She begins anew when there are fewer cards than at her last visit. */
function resume(practiceId: Id | undefined, cardCount: number): Progress {
  const earlier = seeProgress<Progress>(practiceId, AT_FIRST) ?? AT_FIRST;
  const seen = [earlier.curIndex, ...Object.keys(earlier.markQuestions).map(Number)];
  return Math.max(...seen) < cardCount ? earlier : AT_FIRST;
}

export function EnglishVocabulary(props: PracticeProps) {
  const {isLoading, data, hasFailed, retry} = usePracticeContent<VocabularyCard[]>(
    props.practiceId,
  );
  useSelectPractice(props.practiceId);
  const cards = listOf(data?.content);
  const leave = () => goBack(props.componentId);

  if (isLoading) return <Loading onBack={leave} />;
  if (hasFailed) return <LoadFailed onRetry={retry} onBack={leave} />;
  if (cards.length === 0) {
    return (
      <View style={styles.screen}>
        <ScreenHeader onBack={leave} />
        <EmptyList label="Hiện chưa tìm thấy bài tập nào!" style={styles.empty} />
      </View>
    );
  }
  return <Cards cards={cards} practice={props} />;
}

function Cards({cards, practice}: {cards: VocabularyCard[]; practice: PracticeProps}) {
  const {bottom} = useSafeAreaInsets();
  const {firstOpenVocabulary} = useSelector(selectToolTip);
  const recorder = useRef<VoiceRecorderHandle>(null);
  const [earlier] = useState(() => resume(practice.practiceId, cards.length));
  const [curIndex, setCurIndex] = useState(earlier.curIndex);
  const [answer, setAnswer] = useState<SpeechScore>();
  const [markQuestions, setMarkQuestions] = useState<Outcomes>(earlier.markQuestions);
  const progress = useMemo(() => ({curIndex, markQuestions}), [curIndex, markQuestions]);
  useKeepProgress(practice.practiceId, progress);
  const end = usePracticeEnd(practice, () => totalMark(markQuestions, cards.length));
  const card = cards[curIndex];

  function turnTo(index: number) {
    // An attempt that is under way belongs to the card that is left.
    recorder.current?.cancelRecogn();
    setAnswer(undefined);
    if (index < cards.length) setCurIndex(index);
    else end.finish();
  }
  const onPressNext = () => turnTo(curIndex + 1);

  function onSpeechRecognized({response}: SpeechScoreResult) {
    setAnswer(response);
    setMarkQuestions({...markQuestions, [curIndex]: judge(response)});
  }

  return (
    <View style={[styles.screen, {paddingBottom: bottom}]}>
      <ScreenHeader title="Từ vựng và ngữ âm" onBack={end.askToLeave} />
      <View style={styles.stack}>
        {cards.map(
          (item, index) =>
            index >= curIndex && (
              <EnglishVocabularyCard
                // biome-ignore lint/suspicious/noArrayIndexKey: a card has no id, and keeps its place
                key={index}
                item={item}
                index={index}
                currenIndex={curIndex}
                totalCard={cards.length}
                // An arrow may have turned to another card while this one flew out.
                onPressNext={index === curIndex ? onPressNext : undefined}
              />
            ),
        )}
      </View>
      {answer ? (
        <ListenAndRepeatResult
          textScore={answer.textScore}
          mouthShapeImage={card?.mouthShapeImage}
          mouthShapeVideo={card?.mouthShapeVideo}
          onPressRetry={() => setAnswer(undefined)}
          onPressNext={onPressNext}
        />
      ) : (
        <VoiceRecorder
          ref={recorder}
          sentenceToScore={card?.word ?? ''}
          isShowBtnBack={curIndex > 0}
          onPressBack={() => turnTo(curIndex - 1)}
          onPressNext={onPressNext}
          onSpeechRecognized={onSpeechRecognized}
        />
      )}
      {firstOpenVocabulary && <EnglishVocabularyToolTip data={cards[0]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, overflow: 'hidden', backgroundColor: Colors.white500},
  empty: {marginTop: 48},
  // The order of the cards stays inside it, so that the result covers all of them.
  stack: {flex: 1, zIndex: 0, marginTop: STACK_TOP - HEADER_HEIGHT},
});
