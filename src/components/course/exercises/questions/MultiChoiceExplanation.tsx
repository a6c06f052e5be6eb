import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {ExerciseQuestion, ExplanationItem} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {EXPLAIN_TYPE} from '@/config/constants/practices';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {ContextAudio} from '../ContextAudio';
import {ContextImage} from '../ContextImage';
import {ContextText} from '../ContextText';
import {renderContext} from '../renderContext';

type MultiChoiceExplanationProps = {
  isRightAnswer: boolean;
  solution: ExerciseQuestion['formatSolution'];
};

/** The explanation of a question, or else its right answer; green when the learner had it right. */
export function MultiChoiceExplanation({isRightAnswer, solution}: MultiChoiceExplanationProps) {
  const explanation = listOf(solution?.explanation).filter(Boolean);
  const answer = String(solution?.answer ?? '');
  const title = explanation.length > 0 ? 'Giải thích' : 'Đáp án';
  const answerType = answer.includes('http') ? EXPLAIN_TYPE.image : EXPLAIN_TYPE.text;
  const items = explanation.length > 0 ? explanation : [{type: answerType, content: answer}];
  return (
    <View
      role="region"
      aria-label={isRightAnswer ? 'Trả lời đúng' : 'Trả lời chưa đúng'}
      style={[styles.box, isRightAnswer ? styles.right : styles.wrong]}
    >
      <Text style={styles.title}>{title}</Text>
      <ScrollView nestedScrollEnabled bounces={false}>
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an item is its place in the list
          <Item key={index} {...item} />
        ))}
      </ScrollView>
    </View>
  );
}

function Item({type, content}: ExplanationItem) {
  switch (type) {
    case EXPLAIN_TYPE.text:
      return (
        <ContextText
          content={content}
          scrollable={false}
          containerStyle={styles.textBox}
          textStyle={styles.text}
        />
      );
    case EXPLAIN_TYPE.image:
      return <ContextImage content={content} style={styles.media} />;
    case EXPLAIN_TYPE.audio:
      return <ContextAudio content={content} style={styles.media} />;
    case EXPLAIN_TYPE.video:
      return renderContext({type, content});
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  box: {maxHeight: scale(530), marginHorizontal: 16, marginBottom: 24, borderRadius: 8},
  right: {backgroundColor: '#6FCF97'},
  wrong: {backgroundColor: '#FF8C8C'},
  title: {...Typography['16b'], margin: 16, marginBottom: 8, color: Colors.white500},
  textBox: {marginBottom: 16, backgroundColor: 'transparent'},
  text: {...Typography['16r'], margin: 0, color: Colors.white500},
  media: {height: 'auto', aspectRatio: 16 / 9, marginBottom: 16},
});
