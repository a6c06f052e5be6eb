/*
 * Draws a round badge with a cap as vector shapes, announced to screen readers as one labelled
 * image. The shapes are laid out in a square of 24 units that is scaled to the asked size. The
 * circle's radius of 11 and half of its stroke of 2 add up to 12, so the white rim just touches
 * the edge of that square.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import Svg, {Circle, Path} from 'react-native-svg';
import {Colors} from '@/theme';

type StudentBadgeProps = {size: number; style?: StyleProp<ViewStyle>};

/** A graduation cap on the brand's pink. */
export const StudentBadge = ({size, style}: StudentBadgeProps) => (
  <View role="img" aria-label="Học viên" style={style}>
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Circle
        cx={12}
        cy={12}
        r={11}
        fill={Colors.primaryA500}
        stroke={Colors.white500}
        strokeWidth={2}
      />
      <Path d="M12 6.6 4.8 10l7.2 3.4L19.2 10Z" fill={Colors.white500} />
      <Path d="M8 12.8v2.6c0 1.2 1.8 2 4 2s4-.8 4-2v-2.6l-4 1.9Z" fill={Colors.white500} />
      <Path d="M18.3 10.6v3.8" stroke={Colors.white500} strokeWidth={1.2} strokeLinecap="round" />
    </Svg>
  </View>
);
