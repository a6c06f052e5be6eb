/*
 * Draws a card with a film or picture on top, then the word with its phonetics, then the meanings.
 * Parts without content are left out, and a card without content draws nothing. The word doubles
 * as the button for its sound, whose state comes from the sound hook.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {FlashCard} from '@/api/exercises/records';
import {Touchable} from '@/components/elements/Touchable';
import {ContextVideo} from '@/components/video/ContextVideo';
import {Colors, Typography, theme} from '@/theme';
import {scale} from '@/utils/scaling';
import {isNullOrEmpty} from '@/utils/validators';
import {ContextImage} from './ContextImage';
import {useSoundFile} from './useSoundFile';

/**
 * A film takes precedence over a picture when the card has both.
 */
function renderVideoOrImage({video, image}: FlashCard) {
  if (video && !isNullOrEmpty(video)) {
    return (
      <View style={styles.media}>
        <ContextVideo
          videoUrl={video}
          showSkipForward
          showSkipBackward
          useAndroidFullscreenModal
          shouldAlertVideoError={false}
          style={styles.player}
        />
      </View>
    );
  }
  // Without an address ContextImage draws nothing, so the card then begins with the word.
  return <ContextImage content={image} style={styles.media} />;
}

type ContextFlashCardProps = {content?: FlashCard | null};

/** A word to learn, with its picture or film and its meaning; a tap on the word says it. */
export const ContextFlashCard = memo(function ContextFlashCard({content}: ContextFlashCardProps) {
  const {term, phonetic, meaningShort, meaningLong, audio} = content ?? {};
  // Hooks have to run on every drawing, so this one comes before the early return, and the empty
  // object above lets a null content get this far.
  const {isPlayingAudio, playAudio} = useSoundFile(audio ?? '');
  if (!content || isNullOrEmpty(content)) return null;
  // The word can't be pressed while its sound plays or when it has none. The block of meanings
  // needs at least one of the two; drawn empty, it would still take its minimum height of 83.
  return (
    <View style={styles.card}>
      {renderVideoOrImage(content)}
      <View style={[styles.block, styles.word]}>
        <Touchable disabled={isPlayingAudio || isNullOrEmpty(audio)} onPress={() => playAudio()}>
          <Text style={styles.term}>{term}</Text>
        </Touchable>
        {isNullOrEmpty(phonetic) ? null : <Text style={styles.phonetic}>{phonetic}</Text>}
      </View>
      {isNullOrEmpty(meaningShort) && isNullOrEmpty(meaningLong) ? null : (
        <View style={styles.block}>
          {isNullOrEmpty(meaningShort) ? null : <Text style={styles.short}>{meaningShort}</Text>}
          {isNullOrEmpty(meaningLong) ? null : <Text style={styles.long}>{meaningLong}</Text>}
        </View>
      )}
    </View>
  );
});

/**
 * The media style is laid over ContextImage's own box as well, so its zero margins and automatic
 * height undo the values there, and 16:9 sets the height. It repeats the card's radius of 10 at
 * the top because the card itself doesn't clip its children.
 */
const styles = StyleSheet.create({
  card: {
    ...Colors.shadow_3,
    minHeight: scale(212),
    marginHorizontal: 16,
    marginBottom: 24,
    borderRadius: 10,
    backgroundColor: Colors.white500,
  },
  media: {
    height: 'auto',
    aspectRatio: 16 / 9,
    marginHorizontal: 0,
    marginBottom: 0,
    borderRadius: 0,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    overflow: 'hidden',
  },
  player: {width: '100%', height: '100%'},
  block: {minHeight: 83, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 12},
  word: {borderBottomWidth: 1, borderBottomColor: theme.BORDER_COLOR},
  term: {...Typography['24b'], color: theme.PRIMARY_COLOR, textAlign: 'center'},
  phonetic: {...Typography['14r'], color: Colors.ink400, textAlign: 'center'},
  short: {...Typography['14r'], color: theme.SECONDARY_TEXT_COLOR, textAlign: 'center'},
  long: {...Typography['16r'], color: Colors.ink400, textAlign: 'center'},
});
