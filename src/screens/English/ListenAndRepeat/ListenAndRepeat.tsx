// A video with subtitles. The learner listens to it, or, `withRepeat`, says each sentence after it.
import {useMemo, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';
import type {ListenAndRepeatContent} from '@/api/english/records';
import {ListenAndRepeatResult} from '@/components/course/speech/ListenAndRepeatResult';
import {VoiceRecorder} from '@/components/course/speech/VoiceRecorder';
import {useWatched} from '@/components/course/useWatched';
import {percentWatched} from '@/components/course/watching';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {Loading} from '@/components/placeholders/Loading';
import {pushModal} from '@/navigation/modals';
import {Screens} from '@/navigation/Screens';
import type {PlaybackProgress} from '@/platform/video';
import type {SpeechScore} from '@/platform/voiceRecognizer/types';
import {selectToolTip} from '@/store/english/slices';
import {Colors} from '@/theme';
import {judge} from '../Practice/marks';
import {usePracticeContent, useSelectPractice} from '../Practice/usePracticeContent';
import {type PracticeProps, usePracticeEnd} from '../Practice/usePracticeEnd';
import {ListenAndRepeatToolTip} from './ListenAndRepeatToolTip';
import {SubTitlePlayer} from './SubTitlePlayer';
import type {SubTitlePlayerHandle} from './SubTitlePlayer/types';
import {SubtitleControls, USUAL_SETTINGS} from './SubtitleControls';
import {SubtitleList} from './SubtitleList';
import {linesOf} from './subtitles/lines';
import {keyOf, type Timing} from './subtitles/parse';
import {useSubtitles} from './useSubtitles';

/** The loop comes back to the start of its sentence, give or take so many seconds. */
const SEEK_TOLERANCE = 1;

export function ListenAndRepeat(props: PracticeProps) {
  const {practiceId, withRepeat = false, isCompleted} = props;
  const {top, bottom} = useSafeAreaInsets();
  const {firstOpenListenAndRepeat} = useSelector(selectToolTip);
  const content = usePracticeContent<ListenAndRepeatContent>(practiceId);
  const {data} = content;
  useSelectPractice(practiceId);
  const subtitles = useSubtitles(data?.content, withRepeat);
  const {vtt} = subtitles;
  const player = useRef<SubTitlePlayerHandle>(null);
  const [settings, setSettings] = useState(USUAL_SETTINGS);
  // The sentence to say, or the one that was last heard.
  const [curSubIndex, setCurSubIndex] = useState(withRepeat ? 0 : -1);
  const [answer, setAnswer] = useState<SpeechScore>();
  const heard = useWatched(withRepeat ? undefined : `listening ${practiceId}`);
  const end = usePracticeEnd(props, () => (withRepeat ? 100 : listeningMark()));

  const lines = useMemo(() => (vtt ? linesOf(vtt) : []), [vtt]);
  const timeLine = useMemo(() => vtt?.timeLine(), [vtt]);
  const sentence = lines[curSubIndex];

  /** The percentage of the video that the learner has ever reached. */
  function listeningMark() {
    const reached = player.current?.getReached();
    if (reached?.videoDuration) heard.keep(reached);
    return percentWatched(heard.read() ?? {duration: 0, videoDuration: 0});
  }

  /** The loop begins with the sentence that plays. */
  function followSentence({currentTime}: PlaybackProgress) {
    if (settings.rePlay && sentence && currentTime >= sentence.startTime - SEEK_TOLERANCE) {
      if (sentence.endTime <= currentTime) player.current?.seekTo(sentence.startTime);
      return;
    }
    const index = vtt?.get(currentTime).index ?? -1;
    if (index >= 0) setCurSubIndex(index);
  }

  function skipCurSubIndex() {
    player.current?.skipSubIndex();
    if (lines.length === 0) return;
    setCurSubIndex(Math.min(curSubIndex + 1, lines.length - 1));
    setAnswer(undefined);
    player.current?.playVideo();
  }

  // A practice that could not be shown is not handed in.
  const handleSubmit = vtt ? end.submit : end.close;

  function onPressBack() {
    if (withRepeat && isCompleted) return end.close();
    // She may want to hand it in later.
    listeningMark();
    return pushModal(Screens.ModalConfirmCompletePractice, {
      title: 'Bạn đã hoàn thành bài tập?\nHoàn thành bài tập để nâng cao khả năng giao tiếp!',
      onComplete: handleSubmit,
      onBack: end.close,
    });
  }

  if (content.isLoading || subtitles.isLoading) return <Loading onBack={end.close} />;
  const failed = [content, subtitles].find(({hasFailed}) => hasFailed);
  if (failed) return <LoadFailed onRetry={failed.retry} onBack={end.close} />;
  return (
    <View style={[styles.screen, {paddingTop: top, paddingBottom: bottom}]}>
      <SubTitlePlayer
        ref={player}
        source={vtt && data?.content?.video}
        rate={settings.speed}
        withRepeat={withRepeat}
        // A timing line without a text, or a repeated one, is no sentence to stop at.
        seekPoints={lines.map(({startTime, endTime}): Timing => [startTime, endTime])}
        breakPoints={timeLine}
        onProgress={withRepeat ? undefined : followSentence}
        onPressBack={onPressBack}
        onPressSubmit={handleSubmit}
      />
      <SubtitleControls settings={settings} hasVietnamese={!withRepeat} onChange={setSettings} />
      <SubtitleList
        current={Math.max(curSubIndex, 0)}
        rows={lines.map(({startTime, endTime, en, vi}) => ({
          key: keyOf(startTime, endTime),
          en: settings.en ? en : undefined,
          vi: settings.vi ? vi : undefined,
        }))}
      />
      {answer && (
        <ListenAndRepeatResult
          textScore={answer.textScore}
          mouthShapeImage={data?.mouthShapeImage}
          mouthShapeVideo={data?.mouthShapeVideo}
          onPressRetry={() => setAnswer(undefined)}
          onPressNext={skipCurSubIndex}
        />
      )}
      {withRepeat && sentence?.en && !answer && (
        <VoiceRecorder
          sentenceToScore={sentence.en}
          isShowBtnBack={false}
          isShowBtnNext={false}
          synchronizeCallbackBeforeStart={start => player.current?.pauseVideo(start)}
          onSpeechRecognized={({response}) => {
            judge(response);
            setAnswer(response);
          }}
        />
      )}
      {withRepeat && firstOpenListenAndRepeat && <ListenAndRepeatToolTip />}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.white500}});
