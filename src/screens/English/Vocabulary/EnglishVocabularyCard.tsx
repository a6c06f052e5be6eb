import {StyleSheet, Text, View} from 'react-native';
import {GestureDetector} from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import type {VocabularyCard} from '@/api/english/records';
import {Picture} from '@/components/images/Picture';
import {Colors, Typography, theme} from '@/theme';
import {scale} from '@/utils/scaling';
import {useCardSwipe} from './useCardSwipe';

/** How far below the top of the screen the stack of cards begins. */
export const STACK_TOP = 84;
export const CARD_HEIGHT = scale(382);

type CardProps = {
  item?: VocabularyCard | null;
  index?: number;
  /** The place of the card that lies on top. */
  currenIndex?: number;
  totalCard?: number;
  /** The card was swiped away. */
  onPressNext?: () => void;
};

/** One word. All cards of a stack lie in the same place, the first on top. */
export function EnglishVocabularyCard({
  item,
  index = 0,
  currenIndex = 0,
  totalCard = 0,
  onPressNext,
}: CardProps) {
  const isOnTop = index === currenIndex;
  const {swipe, place} = useCardSwipe(isOnTop, onPressNext);
  if (!item?.word) return null;

  return (
    <GestureDetector gesture={swipe}>
      <Animated.View
        aria-hidden={!isOnTop}
        style={[styles.card, {zIndex: totalCard - index}, place]}
      >
        <View style={styles.frame}>
          {item.wordImage ? (
            <Picture source={{uri: item.wordImage}} style={styles.picture} />
          ) : null}
          <Text style={styles.badge}>{`${index + 1} / ${totalCard}`}</Text>
        </View>
        <View style={styles.texts}>
          <Text role="heading" style={styles.word}>
            {item.word}
          </Text>
          <Text style={styles.phonetic}>{item.wordPhonetic}</Text>
          <Text style={styles.meaning}>{item.meaningShort}</Text>
          {item.meaningLong ? <Text style={styles.note}>{item.meaningLong}</Text> : null}
          {item.meaningExampleText ? (
            <Text style={styles.example}>Eg: {item.meaningExampleText}</Text>
          ) : null}
        </View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 24,
    right: 24,
    height: CARD_HEIGHT,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: theme.BACKGROUND_COLOR,
    overflow: 'hidden',
    backgroundColor: Colors.white500,
  },
  frame: {
    height: scale(177),
    // Long explanations take their room from the picture.
    flexShrink: 1,
    backgroundColor: theme.BACKGROUND_COLOR_BLUE,
    // A mouse would drag the picture out of the card.
    pointerEvents: 'none',
  },
  picture: {width: '100%', height: '100%'},
  badge: {
    ...Typography['12b'],
    position: 'absolute',
    top: 12,
    left: 12,
    minWidth: 44,
    paddingVertical: 14,
    paddingHorizontal: 4,
    borderRadius: 22,
    overflow: 'hidden',
    textAlign: 'center',
    color: Colors.ink900,
    backgroundColor: Colors.white500,
  },
  texts: {padding: 16, gap: 4},
  word: {...Typography['24b'], color: Colors.ink900},
  // The application's own typeface has no phonetic letters.
  phonetic: {fontSize: 20, lineHeight: 28, color: theme.SECONDARY_TEXT_COLOR},
  meaning: {...Typography['16b'], color: Colors.ink900},
  note: {...Typography['14r'], color: Colors.ink900},
  example: {...Typography['14r'], color: theme.SECONDARY_TEXT_COLOR},
});
