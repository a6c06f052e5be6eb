// The drawings at the upper and the lower edge.
import {StyleSheet} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {Colors} from '@/theme';

/**
 * Both shapes are stretched over the full width, and the second is painted over the first.
 */
export const TopWave = () => (
  <Svg aria-hidden viewBox="0 0 1242 640" style={[styles.edge, styles.top]}>
    <Path d="M0 0H1242V380C1010 540 800 300 520 420S120 600 0 520Z" fill={Colors.primaryB50} />
    <Path d="M0 0H1242V190C980 330 760 130 470 240S110 380 0 320Z" fill={Colors.primaryB100} />
  </Svg>
);

export const BottomWave = () => (
  <Svg aria-hidden viewBox="0 0 1242 404" style={[styles.edge, styles.bottom]}>
    <Path d="M0 404V150C220 20 430 230 700 140S1100 40 1242 120V404Z" fill={Colors.primaryB50} />
    <Path d="M0 404V270C260 170 460 340 740 260S1120 190 1242 250V404Z" fill={Colors.primaryB100} />
  </Svg>
);

/**
 * The ratios repeat the view boxes, so the drawings aren't distorted or cropped: at a width of 414
 * the upper one is about 213 high and the lower one about 135. Touches pass through both.
 */
const styles = StyleSheet.create({
  edge: {position: 'absolute', left: 0, width: '100%', pointerEvents: 'none'},
  top: {top: 0, aspectRatio: 1242 / 640},
  bottom: {bottom: 0, aspectRatio: 1242 / 404},
});
