import {memo} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {SurveyAnswer, SurveyQuestionRecord} from '@/api/survey/records';
import {Picture} from '@/components/images/Picture';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {isVideo, TrialVideo} from '../TrialVideo';
import {type OnAnswer, ViewAnswer} from './ViewAnswer';

type ItemListQuestionProps = {
  question: SurveyQuestionRecord;
  initialAnswer?: SurveyAnswer['answer'];
  /** A video plays only on the page in view. */
  isInView: boolean;
  callBackAnswer: OnAnswer;
};

/** The page of one question. */
export const ItemListQuestion = memo(function ItemListQuestion({
  question,
  initialAnswer,
  isInView,
  callBackAnswer,
}: ItemListQuestionProps) {
  const {title, media, mediaType} = question;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {media && mediaType === 'image' ? (
        <Picture source={{uri: media}} contentFit="cover" style={styles.media} />
      ) : null}
      {media && isVideo(mediaType) ? (
        <View style={[styles.media, styles.player]}>
          {isInView ? (
            <TrialVideo videoUrl={media} shouldAlertVideoError={false} style={styles.media} />
          ) : null}
        </View>
      ) : null}
      <ViewAnswer
        question={question}
        initialAnswer={initialAnswer}
        callBackAnswer={callBackAnswer}
      />
    </ScrollView>
  );
});

const WIDTH = Dimens.width - 32;

const styles = StyleSheet.create({
  page: {gap: 16, paddingTop: 4, paddingHorizontal: 16, paddingBottom: 64},
  title: {...Typography['20b'], color: Colors.ink900},
  media: {width: WIDTH, height: (WIDTH * 9) / 16, borderRadius: 8, overflow: 'hidden'},
  player: {backgroundColor: Colors.black},
});
