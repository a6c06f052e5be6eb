/*
 * Shows a button that plays a sound and, while it plays, swaps the button for a pulsing disc with
 * moving bars. The hook for the sound file owns the playing state, and this code only draws one of
 * two looks from it. When the sound ends, the button comes back.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import Animated, {css} from 'react-native-reanimated';
import {Touchable} from '@/components/elements/Touchable';
import {Colors, circle, Typography, theme} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {scale} from '@/utils/scaling';
import {isNullOrEmpty} from '@/utils/validators';
import {AnimatedRecording} from './AnimatedRecording';
import {alertBroken, useSoundFile} from './useSoundFile';

type ContextAudioProps = {
  /** The address of the sound. */
  content?: string | null;
  style?: StyleProp<ViewStyle>;
};

/** Something to listen to before answering. */
export const ContextAudio = memo(function ContextAudio(props: ContextAudioProps) {
  // The check sits outside the box because the box calls a hook, which may not come after an early
  // return.
  return isNullOrEmpty(props.content) ? null : <AudioBox {...props} />;
});

/** With a `pageIndex` the sound stops only when that page is left. */
export function AudioBox({content, style, pageIndex}: ContextAudioProps & {pageIndex?: number}) {
  // The page index is passed on as it is, undefined for a plain context.
  const {isPlayingAudio, playAudio} = useSoundFile(content ?? '', alertBroken, pageIndex);
  // The disc shown during play is a plain view and takes no press, so a sound can't be started
  // twice from here.
  return (
    <View style={[styles.box, style]}>
      {isPlayingAudio ? (
        <View role="img" aria-label="Đang phát" style={styles.disc}>
          <Animated.View style={[styles.ring, motion.pulse]} />
          <View style={styles.level}>
            <AnimatedRecording />
          </View>
        </View>
      ) : (
        <Touchable onPress={() => playAudio()} style={[styles.disc, styles.button]}>
          <Icon source={IconAssets.speaker} width={56} height={56} fill={theme.PRIMARY_COLOR} />
          <LinearGradient
            colors={LABEL_COLORS}
            start={{x: 0, y: 0}}
            end={{x: 1, y: 0}}
            style={styles.label}
          >
            <Text style={styles.labelText}>Bấm để nghe</Text>
          </LinearGradient>
        </Touchable>
      )}
    </View>
  );
}

/**
 * Kept outside the component, so each drawing hands the gradient the same array.
 */
const LABEL_COLORS = [Colors.primaryB300, Colors.primaryB500] as const;
const DISC = 112;
/**
 * The ring starts at this size, hidden behind the level, which is drawn after it. At its widest it
 * measures 72 * 1.8 = 129.6, beyond the disc of 112.
 */
const LEVEL = 72;

/**
 * The ring grows and fades to nothing within half a second, so the jump back to its first size
 * can't be seen.
 */
const motion = css.create({
  pulse: {
    animationName: {from: {transform: [{scale: 1}]}, to: {transform: [{scale: 1.8}], opacity: 0}},
    animationDuration: 500,
    animationIterationCount: 'infinite',
  },
});

/**
 * The label is placed against the disc and hangs 12 below its edge. The box clips whatever leaves
 * it.
 */
const styles = StyleSheet.create({
  box: {
    height: scale(212),
    marginHorizontal: 16,
    marginBottom: 16,
    borderRadius: 6,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.PRIMARY_COLOR,
  },
  disc: {
    ...circle(DISC),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white300,
  },
  button: {backgroundColor: Colors.white500},
  label: {
    position: 'absolute',
    bottom: -12,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 16,
  },
  labelText: {...Typography['12m'], color: Colors.white500},
  ring: {...circle(LEVEL), position: 'absolute', backgroundColor: Colors.white300},
  level: {
    ...circle(LEVEL),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.PRIMARY_COLOR,
  },
});
