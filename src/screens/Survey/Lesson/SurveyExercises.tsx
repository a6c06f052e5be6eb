import {useRef} from 'react';
import {Keyboard, ScrollView, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {CustomerServices} from '@/components/course/CustomerServices';
import {ActionButton} from '@/components/elements/ActionButton';
import {EmptyList} from '@/components/elements/EmptyList';
import {TextMarkDown} from '@/components/elements/TextMarkDown';
import {articleStyles} from '@/components/elements/TextMarkDown/articleStyles';
import {useDraft} from '@/components/hooks/useDraft';
import {Picture} from '@/components/images/Picture';
import type {ContextVideo} from '@/components/video/ContextVideo';
import type {ParamsOf} from '@/navigation';
import {useNavigationContext} from '@/navigation/NavigationContext';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {isLink, isNullOrEmpty} from '@/utils/validators';
import {AnswerBox} from '../AnswerBox';
import {followLink} from '../links';
import {submitAndLeave} from '../submission';
import {isVideo, TrialVideo} from '../TrialVideo';

const ASK = 'Đặt câu hỏi cho Chuyên gia';

/** A trial lesson: a video or a picture, a text, and room for a question to the expert. */
export function SurveyExercises({
  exerciseId,
  exercise,
  contentExercise,
}: ParamsOf<typeof Screens.SurveyExercises>) {
  const {componentId} = useNavigationContext();
  const {bottom} = useSafeAreaInsets();
  const video = useRef<ContextVideo>(null);
  const draft = useDraft({
    form: `exercise ${exerciseId}`,
    shape: '',
    blank: '',
    isFree: answer => answer === '',
    isBrief: true,
  });
  const answer = draft.content;

  if (!contentExercise || isNullOrEmpty(contentExercise)) {
    return <EmptyList label="Bài học chưa có" style={styles.page} />;
  }

  async function complete() {
    Keyboard.dismiss();
    video.current?.pauseVideo();
    draft.keep();
    const subject = {id: exerciseId, type: exercise?.type};
    if (await submitAndLeave(componentId, subject, answer)) draft.forget(answer);
  }

  const {media, mediaType, content} = contentExercise;
  return (
    <View style={[styles.page, {paddingBottom: bottom}]}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {isLink(media) &&
          (isVideo(mediaType) ? (
            <TrialVideo ref={video} videoUrl={media} poster={exercise?.thumbnail ?? undefined} />
          ) : (
            <Picture source={{uri: media}} contentFit="cover" style={styles.picture} />
          ))}
        <TextMarkDown text={content} style={markdown} onPressLink={followLink} />
        <View style={styles.question}>
          <Text style={styles.label}>{ASK}</Text>
          <AnswerBox
            aria-label={ASK}
            value={answer}
            onChangeText={text => draft.change(() => text)}
            style={styles.box}
          />
        </View>
      </ScrollView>
      <ActionButton
        title="Hoàn thành"
        onPress={complete}
        style={styles.button}
        textStyle={Typography['16b']}
      />
      <CustomerServices exerciseId={exerciseId} />
    </View>
  );
}

const markdown = {...articleStyles, body: {padding: 16}, marker: articleStyles.strong};

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white500},
  content: {paddingBottom: 64},
  picture: {width: '100%', height: 210},
  question: {gap: 12, padding: 16, borderTopWidth: 8, borderTopColor: Colors.ink100},
  label: {...Typography['16b'], color: Colors.ink900},
  box: {height: 200},
  button: {height: 50, marginTop: 0, borderRadius: 0},
});
