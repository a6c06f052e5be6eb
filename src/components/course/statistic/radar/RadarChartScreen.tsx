// A radar: rings, one spoke for each ratio, and a figure whose corners lie at the ratios.
import {Fragment, memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import Svg, {Circle, Line, Polygon} from 'react-native-svg';
import {Picture} from '@/components/images/Picture';
import {Typography, theme} from '@/theme';
import {isLink} from '@/utils/validators';
import {type Point, spokesOf} from './geometry';

const FILLS = ['#7DD9FF', '#2FC0FB', '#1DB0ED', '#009FE0', '#BCECFF', '#AEE8FF', '#A0E4FF'];
const GRID = theme.BACKGROUND_COLOR;
const ICON = 20;
const NAME_WIDTH = 96;

type Labels = readonly (string | null | undefined)[];

type RadarChartProps = {
  r?: number;
  /** The outline of the rim. */
  strokeWidth?: number;
  strokeColor?: string;
  /** A ratio of 1 reaches the rim. */
  ratios?: readonly number[];
  /** Smaller ratios are drawn at this value. */
  minValue?: number;
  names?: Labels;
  images?: Labels;
  polygonFills?: readonly string[];
  numberCircle?: number;
  /** The room for the labels, on both sides together. */
  circlePadding?: number;
};

export const RadarChartScreen = memo(function RadarChartScreen({
  r = 100,
  strokeWidth = 10,
  strokeColor = theme.PRIMARY_COLOR,
  ratios = [0.1, 0.1, 0.1],
  minValue = 0.1,
  names = [],
  images = [],
  polygonFills = FILLS,
  numberCircle = 4,
  circlePadding = 10,
}: RadarChartProps) {
  const side = 2 * (r + strokeWidth) + circlePadding;
  const centre = {x: side / 2, y: side / 2};
  const rim = r - strokeWidth / 2;
  const values = ratios.map(ratio => Math.max(ratio, minValue));
  const spokes = spokesOf(values, centre, rim);
  const wedgeFrom = (index: number) =>
    [spokes[index]?.corner, spokes[(index + 1) % spokes.length]?.corner, centre]
      .map(point => `${point?.x},${point?.y}`)
      .join(' ');

  return (
    <View role="figure" aria-label="Biểu đồ kỹ năng" style={{width: side, height: side}}>
      <Svg width={side} height={side}>
        <DrawCircles centre={centre} r={r} rim={rim} numberCircle={numberCircle} />
        <Circle
          cx={centre.x}
          cy={centre.y}
          r={r}
          fill="none"
          stroke={strokeColor}
          strokeWidth={strokeWidth}
        />
        {spokes.map(({angle, end}) => (
          <Line key={angle} x1={end.x} y1={end.y} x2={centre.x} y2={centre.y} stroke={GRID} />
        ))}
        {spokes.map(({angle}, index) => (
          <Polygon key={angle} points={wedgeFrom(index)} fill={polygonFills[index]} />
        ))}
      </Svg>
      {spokes.map(({angle, label: {x, y}}, index) => {
        const image = images[index];
        return (
          <Fragment key={angle}>
            {isLink(image) && (
              <Picture
                source={{uri: image.replace('1500x', '30x')}}
                style={[styles.icon, {left: x - ICON / 2, top: y - ICON / 2}]}
              />
            )}
            <Text style={[styles.name, {left: x - NAME_WIDTH / 2, top: y + ICON / 2 + 1}]}>
              {names[index]}
            </Text>
          </Fragment>
        );
      })}
    </View>
  );
});

type DrawCirclesProps = {centre: Point; r: number; rim: number; numberCircle: number};

/** The rim, and rings at even steps of the radius. The innermost step has none. */
function DrawCircles({centre, r, rim, numberCircle}: DrawCirclesProps) {
  const rings = Array.from({length: numberCircle}, (_, at) => (r * (at + 2)) / (numberCircle + 1));
  return [...new Set([rim, ...rings])].map(radius => (
    <Circle key={radius} cx={centre.x} cy={centre.y} r={radius} fill="none" stroke={GRID} />
  ));
}

const styles = StyleSheet.create({
  icon: {position: 'absolute', width: ICON, height: ICON, borderRadius: 4},
  name: {
    ...Typography['12r'],
    position: 'absolute',
    width: NAME_WIDTH,
    textAlign: 'center',
    color: theme.PRIMARY_TEXT_COLOR,
  },
});
