import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/theme';
import {type Chip, Word} from './Word';

/** Of a row of words. */
const ROW = 64;

const chipsOf = (log?: string): Chip[] =>
  log ? log.split(' ').map((text, id) => ({id, text, selected: false, inOrdered: true})) : [];

function poolOf(words: readonly string[], log?: string): Chip[] {
  const taken = log?.split(' ') ?? [];
  return words.map((text, id) => ({id, text, selected: taken.includes(text), inOrdered: false}));
}

type WordListProps = {
  words?: readonly string[];
  /** A sentence to show in place of the learner's; the words are then locked. */
  log?: string;
  /** Takes the sentence after every tap. */
  updateAnswer?: (answer: string) => void;
  /** The right sentence; it is not shown. */
  answer?: string;
};

/** Words that the learner taps one after the other to make a sentence. */
export function WordList({words = [], log, updateAnswer}: WordListProps) {
  const [pool, setPool] = useState(() => poolOf(words, log));
  const [line, setLine] = useState(() => chipsOf(log));
  const [numberOfLines, setNumberOfLines] = useState(1);

  const [shownLog, setShownLog] = useState(log);
  if (log !== shownLog) {
    setShownLog(log);
    setLine(chipsOf(log));
  }

  if (pool.length === 0) return null;

  const onPressItem = (tapped: Chip) => {
    const {id} = tapped;
    const isTaken = line.some(chip => chip.id === id);
    const next = isTaken
      ? line.filter(chip => chip.id !== id)
      : [...line, {...tapped, inOrdered: true}];
    setLine(next);
    setPool(pool.map(chip => (chip.id === id ? {...chip, selected: !chip.selected} : chip)));
    updateAnswer?.(next.map(({text}) => text).join(' '));
  };
  const draw = (chip: Chip) => (
    <Word key={chip.id} word={chip} disabled={Boolean(log)} onPress={onPressItem} />
  );

  return (
    <View style={styles.container}>
      <View style={{height: ROW * numberOfLines}}>
        <Lines numberOfLines={numberOfLines} />
        <View role="group" aria-label="Câu của bạn" style={styles.words}>
          {line.map(draw)}
        </View>
      </View>
      <View
        role="group"
        aria-label="Các từ"
        onLayout={({nativeEvent}) =>
          setNumberOfLines(Math.max(1, Math.round(nativeEvent.layout.height / ROW)))
        }
        style={[styles.words, styles.pool]}
      >
        {pool.map(draw)}
      </View>
    </View>
  );
}

const Lines = ({numberOfLines}: {numberOfLines: number}) =>
  Array.from({length: numberOfLines}, (_, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place
    <View key={index} style={[styles.line, {top: ROW * (index + 1)}]} />
  ));

const styles = StyleSheet.create({
  container: {marginHorizontal: 16},
  words: {flexDirection: 'row', flexWrap: 'wrap'},
  pool: {justifyContent: 'center', marginTop: 40, marginBottom: 16},
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 2,
    backgroundColor: Colors.black200,
  },
});
