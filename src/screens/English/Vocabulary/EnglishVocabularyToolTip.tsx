import {Pressable, StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {VocabularyCard} from '@/api/english/records';
import {firstOpenEnglishVocabulary} from '@/store/english/actions';
import {CoachMarks} from '../Practice/CoachMarks';
import {Hint} from '../Practice/Hint';
import {CARD_HEIGHT, EnglishVocabularyCard, STACK_TOP} from './EnglishVocabularyCard';

const HINT = 'Vuốt trái hoặc phải\nđể chuyển bài tiếp theo';

/** The coach marks of the vocabulary practice. They begin with a card to swipe away. */
export function EnglishVocabularyToolTip({data}: {data?: VocabularyCard}) {
  const dispatch = useDispatch();
  return (
    <CoachMarks
      onEnd={() => dispatch(firstOpenEnglishVocabulary())}
      renderFirstStep={onDone => (
        <>
          <View style={styles.stack}>
            <EnglishVocabularyCard item={data} totalCard={1} onPressNext={onDone} />
          </View>
          {/* A screen reader can't swipe the card, so the hint is a button. */}
          <Pressable role="button" aria-label={HINT} onPress={onDone} style={styles.hint}>
            <Hint text={HINT} pointsTo="top" />
          </Pressable>
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  stack: {height: CARD_HEIGHT, marginTop: STACK_TOP},
  hint: {alignSelf: 'center', marginTop: 16},
});
