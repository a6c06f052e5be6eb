// The vector drawings by key. `scripts/assets/vectorIcons.ts` says what each is made of.
import {type ComponentType, memo} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {type Drawing, drawings} from './drawings.generated';

type DrawingProps = {width?: number; height?: number; fill?: string};
export type IconDrawing = ComponentType<DrawingProps>;

/** A shape with a colour of its own keeps it; the others take `fill`. */
const draw =
  ({box = '0 0 256 256', paths}: Drawing): IconDrawing =>
  ({width = 24, height = 24, fill}) => (
    <Svg aria-hidden width={width} height={height} viewBox={box} preserveAspectRatio="none">
      {paths.map(({d, color}) => (
        <Path key={d} d={d} fill={color ?? fill} />
      ))}
    </Svg>
  );

export const IconAssets = Object.fromEntries(
  Object.entries(drawings).map(([key, drawing]) => [key, draw(drawing)]),
) as Record<keyof typeof drawings, IconDrawing>;

type IconProps = Required<DrawingProps> & {source?: IconDrawing; style?: StyleProp<ViewStyle>};

/** Draws an entry of `IconAssets`. */
export const Icon = memo(function Icon({
  source: Source,
  width = 24,
  height = 24,
  fill = '#000',
  style,
}: Partial<IconProps>) {
  if (!Source) return null;
  return (
    <View style={style}>
      <Source width={width} height={height} fill={fill} />
    </View>
  );
});
