import {StyleSheet, Text, View} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import type {TextScore} from '@/platform/voiceRecognizer/types';
import {Colors, Typography, theme} from '@/theme';
import {getColorByScore} from '@/utils/helpers/display';
import {isLink} from '@/utils/validators';
import {ScoreRing} from './ScoreRing';
import {bandOf} from './scores';
import {WordHighlight} from './WordHighlight';

export type VoiceAnalizerProps = {
  textScore?: TextScore | null;
  /** The guide to the shape of the mouth shows only with both its picture and its video. */
  mouthShapeImage?: string | null;
  mouthShapeVideo?: string | null;
};

/** The score of one spoken attempt. */
export function VoiceAnalizer({textScore, mouthShapeImage, mouthShapeVideo}: VoiceAnalizerProps) {
  const score = textScore?.qualityScore ?? 0;
  return (
    <View style={styles.card}>
      <View style={[styles.row, styles.heading]}>
        <View style={styles.texts}>
          <Text style={styles.label}>Chấm điểm</Text>
          <Text style={[styles.verdict, {color: getColorByScore(score)}]}>
            {bandOf(score).verdict}
          </Text>
        </View>
        <ScoreRing score={score} />
      </View>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.label}>Bạn đã đọc</Text>
          <WordHighlight words={textScore?.wordScoreList} disableContentClick />
        </View>
        {isLink(mouthShapeImage) && isLink(mouthShapeVideo) && (
          <TapArea
            aria-label="Xem khẩu hình"
            onPress={() =>
              pushModal(Screens.ModalVideo, {videoUrl: mouthShapeVideo}).catch(() => {})
            }
            style={styles.guide}
          >
            <Image source={mouthShapeImage} contentFit="fill" style={StyleSheet.absoluteFill} />
            <View style={styles.badge}>
              <FontIcon name="ic-play" size={12} color={Colors.white500} />
            </View>
          </TapArea>
        )}
      </View>
    </View>
  );
}

const centred = {alignItems: 'center', justifyContent: 'center'} as const;

const styles = StyleSheet.create({
  card: {
    ...Colors.shadow_3,
    margin: 16,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: Colors.white500,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12},
  heading: {borderBottomWidth: 1, borderBottomColor: theme.BORDER_COLOR},
  texts: {flex: 1, gap: 2},
  label: {...Typography['12r'], color: theme.SECONDARY_TEXT_COLOR},
  verdict: Typography['14b'],
  guide: {...centred, width: 56, height: 56, borderRadius: 8, overflow: 'hidden'},
  badge: {...centred, width: 24, height: 24, borderRadius: 12, backgroundColor: theme.SHADOW_COLOR},
});
