import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {listOf} from '@/api/records';
import type {SurveyAnswer, SurveyQuestionRecord} from '@/api/survey/records';
import {Touchable} from '@/components/elements/Touchable';
import {Picture} from '@/components/images/Picture';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {isLink} from '@/utils/validators';
import {AnswerBox} from '../AnswerBox';

export type OnAnswer = (answer: SurveyAnswer['answer'], surveyQuestionId: number) => void;

type ViewAnswerProps = {
  question: SurveyQuestionRecord;
  initialAnswer?: SurveyAnswer['answer'];
  callBackAnswer: OnAnswer;
};

/** The tiles of a question's choices or, without choices, a text box. */
export function ViewAnswer({question, initialAnswer, callBackAnswer}: ViewAnswerProps) {
  const [selected, setSelected] = useState(initialAnswer);
  const choices = listOf(question.choices).filter(Boolean);

  if (choices.length === 0) {
    return (
      <AnswerBox
        aria-label={question.title ?? undefined}
        placeholder="Nhập đáp án tại đây..."
        defaultValue={String(initialAnswer ?? '')}
        onChangeText={text => callBackAnswer(text, question.id)}
        style={styles.box}
      />
    );
  }
  return (
    <View role="radiogroup" aria-label={question.title ?? undefined} style={styles.tiles}>
      {choices.map(({id, title, image}) => (
        <Touchable
          key={id}
          role="radio"
          aria-label={title ?? undefined}
          aria-checked={id === selected}
          onPress={() => {
            setSelected(id);
            callBackAnswer(id, question.id);
          }}
          style={styles.tile}
        >
          {isLink(image) ? (
            <Picture source={{uri: image}} contentFit="cover" style={styles.picture} />
          ) : null}
          {id === selected ? <View style={styles.selected} /> : null}
          <View style={[styles.caption, !isLink(image) && styles.alone]}>
            <Text style={styles.title}>{title}</Text>
          </View>
        </Touchable>
      ))}
    </View>
  );
}

const TILE_WIDTH = (Dimens.width - 32) / 2 - 8;

const styles = StyleSheet.create({
  box: {height: 120},
  tiles: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16},
  tile: {width: TILE_WIDTH, borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.white500},
  picture: {width: TILE_WIDTH, height: (TILE_WIDTH * 9) / 16},
  selected: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: Colors.primaryA500,
    backgroundColor: 'rgba(128,128,128, 0.5)',
  },
  caption: {flexGrow: 1, justifyContent: 'center', padding: 8},
  alone: {minHeight: 90},
  title: {...Typography['14m'], textAlign: 'center', color: Colors.ink900},
});
