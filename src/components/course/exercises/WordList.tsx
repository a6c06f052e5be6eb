import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {listOf} from '@/api/records';
import {Colors} from '@/theme';
import {type Chip, Word} from './Word';

/** The height of a row of words. */
const ROW = 64;

const wordsOf = (sentence?: string | null) => (sentence ? String(sentence).split(' ') : []);

const chipsOf = (log?: string | null): Chip[] =>
  wordsOf(log).map((text, id) => ({id, text, selected: false, inOrdered: true}));

/** The line that taps on the words of a sentence make. */
function lineOf(words: readonly string[], sentence = ''): Chip[] {
  const line: Chip[] = [];
  let rest = `${sentence} `;
  const longestFirst = [...words.entries()].sort(([, a], [, b]) => b.length - a.length);
  for (;;) {
    const next = longestFirst.find(
      ([id, text]) => rest.startsWith(`${text} `) && !line.some(chip => chip.id === id),
    );
    if (!next) return line;
    const [id, text] = next;
    line.push({id, text, selected: false, inOrdered: true});
    rest = rest.slice(text.length + 1);
  }
}

type WordListProps = {
  words?: readonly string[] | null;
  /** A sentence to show in place of the learner's; the words are then locked. */
  log?: string | null;
  /** What the learner had made of the words before. */
  initialSentence?: string;
  /** Takes the sentence after every tap. */
  updateAnswer?: (answer: string) => void;
  disabled?: boolean;
  /** Otherwise there are as many lines as the words need rows. */
  lines?: number;
};

/** Words that the learner taps one after the other to make a sentence. */
export function WordList({
  log,
  initialSentence,
  updateAnswer,
  disabled,
  lines,
  ...given
}: WordListProps) {
  const words = listOf(given.words).map(String);
  const [line, setLine] = useState(() => (log ? chipsOf(log) : lineOf(words, initialSentence)));
  const [pool, setPool] = useState(() =>
    words.map((text, id): Chip => {
      const selected = line.some(chip => (log ? chip.text === text : chip.id === id));
      return {id, text, selected, inOrdered: false};
    }),
  );
  const [rowsOfPool, setRowsOfPool] = useState(1);
  const numberOfLines = lines ?? rowsOfPool;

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
    <Word key={chip.id} word={chip} disabled={disabled || Boolean(log)} onPress={onPressItem} />
  );

  return (
    <View style={styles.container}>
      <View style={{minHeight: ROW * numberOfLines}}>
        <Lines numberOfLines={numberOfLines} />
        <View role="group" aria-label="Câu của bạn" style={styles.words}>
          {line.map(draw)}
        </View>
      </View>
      <View
        role="group"
        aria-label="Các từ để chọn"
        onLayout={({nativeEvent}) =>
          setRowsOfPool(Math.max(1, Math.round(nativeEvent.layout.height / ROW)))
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
