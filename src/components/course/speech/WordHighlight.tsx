import {Fragment} from 'react';
import {StyleSheet, Text} from 'react-native';
import {listOf} from '@/api/records';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import type {WordScore} from '@/platform/voiceRecognizer/types';
import {Typography} from '@/theme';
import {colorOfPart, PASS_MARK} from './scores';

type WordHighlightProps = {
  words?: readonly WordScore[] | null;
  /** Otherwise a tap on a word shows its phones. */
  disableContentClick?: boolean;
};

/** The words of an attempt in the colours of their scores. */
export function WordHighlight({words, disableContentClick = false}: WordHighlightProps) {
  const showPhones = usePressDebounce((wordScore: WordScore) => {
    if (listOf(wordScore.phoneScoreList).length === 0) return;
    pushModal(Screens.WordScoreList, {wordScore}).catch(() => {});
  });
  const list = listOf(words).filter(Boolean);
  if (list.length === 0) return null;

  return (
    <Text style={styles.text}>
      {list.map((word, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a word is its place in the sentence
        <Fragment key={index}>
          <Text
            role={disableContentClick ? undefined : 'button'}
            onPress={disableContentClick ? undefined : () => showPhones(word)}
          >
            {list.length === 1 && (word.qualityScore ?? 0) < PASS_MARK ? (
              listOf(word.syllableScoreList).map((syllable, place) => (
                <Part
                  // biome-ignore lint/suspicious/noArrayIndexKey: a syllable is its place in the word
                  key={place}
                  letters={syllable?.letters}
                  score={syllable?.qualityScore}
                  isUnderlined={disableContentClick}
                />
              ))
            ) : (
              <Part
                letters={word.word}
                score={word.qualityScore}
                isUnderlined={!disableContentClick}
              />
            )}
          </Text>{' '}
        </Fragment>
      ))}
    </Text>
  );
}

type PartProps = {letters?: string | null; score?: number | null; isUnderlined: boolean};

const Part = ({letters, score, isUnderlined}: PartProps) => (
  <Text style={[{color: colorOfPart(score)}, isUnderlined && styles.underlined]}>{letters}</Text>
);

const styles = StyleSheet.create({
  text: {...Typography['16b'], fontSize: 18, lineHeight: 28},
  underlined: {textDecorationLine: 'underline'},
});
