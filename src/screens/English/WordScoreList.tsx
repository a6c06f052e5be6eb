import {useRef, useState} from 'react';
import {PanResponder, ScrollView, StyleSheet, Text, View} from 'react-native';
import {listOf} from '@/api/records';
import {ScoreRing} from '@/components/course/speech/ScoreRing';
import {adviceOn, colorOfPart, symbolOf} from '@/components/course/speech/scores';
import {Button} from '@/components/elements/Button';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {Typography, theme} from '@/theme';
import {getColorByScore} from '@/utils/helpers/display';
import {scale} from '@/utils/scaling';

/** In points: a drag begins after the first, and puts the card away after the second. */
const [DRAG_BEGINS, DRAG_CLOSES] = [10, 100];

/** How each phone of one word was pronounced. */
export function WordScoreList({componentId, wordScore}: ScreenProps<typeof Screens.WordScoreList>) {
  const close = () => closeModal(componentId);
  const score = wordScore?.qualityScore ?? 0;
  const phones = listOf(wordScore?.phoneScoreList).filter(Boolean);
  const isListAtTop = useRef(true);
  const [dragged, setDragged] = useState(0);
  const [{panHandlers}] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, {dy}) => isListAtTop.current && dy > DRAG_BEGINS,
      onPanResponderMove: (_, {dy}) => setDragged(Math.max(0, dy)),
      onPanResponderRelease: (_, {dy}) => (dy > DRAG_CLOSES ? close() : setDragged(0)),
      onPanResponderTerminate: () => setDragged(0),
    }),
  );

  return (
    <View {...panHandlers} style={styles.screen}>
      <Dialog
        label={wordScore?.word ?? undefined}
        backdropColor="rgba(128, 128, 128, 0.5)"
        onPressBackdrop={close}
        cardStyle={[styles.card, {transform: [{translateY: dragged}]}]}
        contentStyle={styles.content}
      >
        <View style={styles.header}>
          <Button icon="ic-close" iconSize={20} onPress={close} style={styles.close} />
          <Text role="heading" style={[styles.word, {color: getColorByScore(score)}]}>
            {wordScore?.word}
          </Text>
          <ScoreRing score={score} />
        </View>
        <View style={[styles.row, styles.titles]}>
          <Text style={[styles.left, styles.title]}>Phiên âm</Text>
          <Text style={[styles.right, styles.title]}>Tính điểm</Text>
        </View>
        <ScrollView
          nestedScrollEnabled
          bounces={false}
          scrollEventThrottle={16}
          onScroll={({nativeEvent}) => {
            isListAtTop.current = nativeEvent.contentOffset.y <= 0;
          }}
        >
          {phones.map((phone, index) => {
            const color = colorOfPart(phone.qualityScore);
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: a phone is its place in the word
              <View key={index} style={styles.row}>
                <Text style={[styles.left, {color}]}>{symbolOf(phone.phone)}</Text>
                <Text style={[styles.right, {color}]}>{adviceOn(phone)}</Text>
              </View>
            );
          })}
        </ScrollView>
      </Dialog>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  card: {width: scale(337), height: scale(389), alignSelf: 'center'},
  content: {height: '100%', padding: 0, gap: 0},
  header: {flexDirection: 'row', alignItems: 'center', padding: 12},
  close: {width: 44, height: 44, marginRight: 12},
  word: {...Typography['24b'], flex: 1, fontSize: 26, textAlign: 'center'},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: theme.BORDER_COLOR,
  },
  titles: {backgroundColor: theme.BORDER_COLOR},
  title: {...Typography['12b'], color: theme.SECONDARY_TEXT_COLOR},
  left: {...Typography['16b'], flex: 3},
  right: {...Typography['14r'], flex: 7},
});
