// The two kinds of bubble in a dialogue.
import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useSoundFile} from '@/components/course/exercises/useSoundFile';
import {WordHighlight} from '@/components/course/speech/WordHighlight';
import {Button} from '@/components/elements/Button';
import {Touchable} from '@/components/elements/Touchable';
import {Avatar} from '@/components/images/Avatar';
import {Storage} from '@/session/Storage';
import {Colors, Typography, theme} from '@/theme';
import type {DialogueLine} from './conversation';

const AVATAR = 32;
const GAP = 8;

/** The line can be read, so a sound that is missing needs no message. */
const staySilent = () => {};

/** A partner's line. It is spoken when it appears, and again at a tap. */
export function ItemConversationQuestion({
  item,
  playAudioAfterRender = true,
}: {
  item: DialogueLine;
  playAudioAfterRender?: boolean;
}) {
  const {isPlayingAudio, playAudio} = useSoundFile(item.messageAudio ?? '', staySilent);
  useEffect(() => {
    if (playAudioAfterRender) playAudio();
  }, [playAudio, playAudioAfterRender]);

  return (
    <View style={styles.row}>
      <Avatar size={AVATAR} source={{uri: item.avatar}} aria-label="Người đối thoại" />
      <Touchable
        disabled={isPlayingAudio}
        onPress={() => playAudio()}
        style={[styles.bubble, styles.partner, isPlayingAudio && styles.playing]}
      >
        <Text style={styles.sentence}>{item.messageText}</Text>
        <Text style={styles.translation}>{item.messageTranslated}</Text>
      </Touchable>
    </View>
  );
}

/** A line of the learner, in the colours of its scores. */
export const ItemConversationAnswer = ({
  item,
  onPressRetry,
}: {
  item: DialogueLine;
  onPressRetry: () => void;
}) => (
  <View style={styles.answer}>
    <View style={[styles.row, styles.ownRow]}>
      <View style={[styles.bubble, styles.own]}>
        <WordHighlight words={item.answerUser} />
        <Text style={styles.translation}>{item.messageTranslated}</Text>
      </View>
      <Avatar size={AVATAR} source={{uri: Storage.user?.avatar}} aria-label="Bạn" />
    </View>
    <Button
      icon="ic-reload"
      iconSize={16}
      iconColor={theme.PRIMARY_COLOR}
      aria-label="Nói lại câu này"
      onPress={onPressRetry}
      style={styles.retry}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-end', gap: GAP, maxWidth: '88%'},
  ownRow: {alignSelf: 'flex-end'},
  answer: {gap: 6},
  bubble: {
    flexShrink: 1,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 16,
    borderWidth: 1,
  },
  partner: {
    borderBottomLeftRadius: 4,
    borderColor: Colors.white500,
    backgroundColor: theme.BACKGROUND_COLOR,
  },
  playing: {borderColor: '#56CCF2', backgroundColor: '#B6ECFE'},
  own: {borderBottomRightRadius: 4, borderColor: theme.BACKGROUND_COLOR},
  sentence: {...Typography['16m'], color: Colors.ink900},
  translation: {...Typography['12r'], color: theme.SECONDARY_TEXT_COLOR},
  retry: {
    alignSelf: 'flex-end',
    width: 32,
    height: 32,
    marginRight: AVATAR + GAP,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: theme.BACKGROUND_COLOR,
    backgroundColor: Colors.white500,
  },
});
