import {type ReactNode, useId, useState} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View} from 'react-native';
import Svg, {Circle, Defs, LinearGradient, Stop} from 'react-native-svg';
import {Colors, Typography} from '@/theme';

type CircularGradientProgressProps = {
  /** What it measures, for screen readers. */
  label: string;
  /** Percentage from 0 to 100. */
  progress: number;
  /** Diameter between the outer edges of the ring. */
  size?: number;
  /** Room around the ring, and the diameter of the marker. */
  padding?: number;
  strokeWidth?: number;
  beginColor?: string;
  endColor?: string;
  fillColor?: string;
  belowStrokeColor?: string;
  renderMarker?: (marker: {x: number; y: number; padding: number}) => ReactNode;
  renderSvgChild?: (ring: {x: number; y: number; radius: number}) => ReactNode;
  renderProgressChild?: (textStyle: StyleProp<TextStyle>) => ReactNode;
  progressTextStyle?: StyleProp<TextStyle>;
};

/** Whole per cent; what has begun never reads 0 and what is not finished never reads 100. */
export function shownPercentage(progress: number) {
  const whole =
    progress < 1
      ? Math.ceil(progress)
      : progress > 99
        ? Math.floor(progress)
        : Math.round(progress);
  return Math.min(100, Math.max(0, whole));
}

/** The ring of scores and course progress, with the percentage in its middle. */
export function CircularGradientProgress({
  label,
  progress,
  size = 116,
  padding = 16,
  strokeWidth = 4,
  beginColor = '#FEDC89',
  endColor = '#E28009',
  fillColor = '#FFF9EA',
  belowStrokeColor = 'none',
  renderMarker = defaultMarker,
  renderSvgChild,
  renderProgressChild,
  progressTextStyle,
}: CircularGradientProgressProps) {
  // The ring keeps the measures that it was first shown with.
  const [{radius, side}] = useState({radius: (size - strokeWidth) / 2, side: size + padding});
  const gradient = `ring${useId().replace(/[^\w]/g, '')}`;

  const center = side / 2;
  const length = 2 * Math.PI * radius;
  const covered = Math.min(100, Math.max(0, progress)) / 100;
  const angle = (progress / 100) * 2 * Math.PI;
  const percentage = shownPercentage(progress);
  const ring = {cx: center, cy: center, r: radius, strokeWidth};
  const textStyle = [styles.text, progressTextStyle];

  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percentage}
      style={[styles.box, {width: side, height: side}]}
    >
      <View style={styles.drawing}>
        <Svg width={side} height={side}>
          <Defs>
            <LinearGradient id={gradient} x1="100%" y1="0%" x2="0%" y2="0%">
              <Stop offset={0.3} stopColor={beginColor} />
              <Stop offset={1} stopColor={endColor} />
            </LinearGradient>
          </Defs>
          <Circle {...ring} fill={fillColor} stroke={belowStrokeColor} />
          <Circle
            {...ring}
            fill="none"
            stroke={`url(#${gradient})`}
            strokeDasharray={[length, length]}
            strokeDashoffset={length * (1 - covered)}
          />
          {renderMarker({
            x: center + radius * Math.cos(angle),
            y: center + radius * Math.sin(angle),
            padding,
          })}
          {renderSvgChild?.({x: center, y: center, radius})}
        </Svg>
      </View>
      {renderProgressChild ? (
        renderProgressChild(textStyle)
      ) : (
        <Text style={textStyle}>{percentage}%</Text>
      )}
    </View>
  );
}

const defaultMarker = ({x, y, padding}: {x: number; y: number; padding: number}) => (
  <Circle cx={x} cy={y} r={padding / 2} stroke="#FFF27E" strokeWidth={4} fill="#FFAB00" />
);

const styles = StyleSheet.create({
  box: {alignItems: 'center', justifyContent: 'center'},
  // Turned as a whole, so that angles begin at the top. Turning the drawing itself would turn it
  // twice in a captured picture.
  drawing: {position: 'absolute', transform: [{rotate: '-90deg'}]},
  text: {...Typography['24b'], color: Colors.ink900},
});
