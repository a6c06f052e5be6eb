/*
 * Draws a speech bubble of a fixed size, 200 by 88 points, as one SVG path with up to three lines
 * of text over it. The text is centred in the upper 76 points alone, so it stays clear of the tail
 * in the last 12. The caller places the bubble and passes `tip`, measured within it.
 */
import {StyleSheet, Text, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {Colors, Typography} from '@/theme';

export const BUBBLE_WIDTH = 200;
export const BUBBLE_HEIGHT = 88;
const BODY_HEIGHT = 76;
const RADIUS = 14;

/** A rounded box with a tail under it, whose tip is `tip` points from the left edge. */
function outline(tip: number) {
  // Keeps the foot of the tail, 20 points wide, off the rounded left corner: a tip at 8 gives 24,
  // so the foot spans 14 to 34 and the tail leans left.
  const tail = Math.max(tip, RADIUS + 10);
  return (
    `M${RADIUS},0H${BUBBLE_WIDTH - RADIUS}a${RADIUS},${RADIUS} 0 0 1 ${RADIUS},${RADIUS}` +
    `V${BODY_HEIGHT - RADIUS}a${RADIUS},${RADIUS} 0 0 1 -${RADIUS},${RADIUS}` +
    `H${tail + 10}L${tip},${BUBBLE_HEIGHT}L${tail - 10},${BODY_HEIGHT}H${RADIUS}` +
    `a${RADIUS},${RADIUS} 0 0 1 -${RADIUS},-${RADIUS}V${RADIUS}a${RADIUS},${RADIUS} 0 0 1 ${RADIUS},-${RADIUS}Z`
  );
}

type BubbleProps = {text?: string; tip: number};

/** A speech bubble that points at something below it. */
export const Bubble = ({text, tip}: BubbleProps) => (
  <View style={styles.bubble}>
    <Svg width={BUBBLE_WIDTH} height={BUBBLE_HEIGHT} style={StyleSheet.absoluteFill}>
      <Path d={outline(tip)} fill={Colors.primaryB500} />
    </Svg>
    <View style={styles.body}>
      <Text numberOfLines={3} maxFontSizeMultiplier={1.1} style={styles.text}>
        {text}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  bubble: {width: BUBBLE_WIDTH, height: BUBBLE_HEIGHT},
  body: {height: BODY_HEIGHT, paddingHorizontal: 12, justifyContent: 'center'},
  text: {...Typography['12m'], color: Colors.white500, textAlign: 'center'},
});
