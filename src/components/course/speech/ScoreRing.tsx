import {Text} from 'react-native';
import {Circle} from 'react-native-svg';
import {CircularGradientProgress} from '@/components/elements/CircularGradientProgress';
import {Typography} from '@/theme';
import {getColorByScore} from '@/utils/helpers/display';
import {bandOf} from './scores';

export function ScoreRing({score}: {score: number}) {
  const color = getColorByScore(score);
  return (
    <CircularGradientProgress
      label="Điểm"
      progress={score}
      size={48}
      padding={8}
      strokeWidth={2}
      beginColor={color}
      endColor={color}
      fillColor={bandOf(score).fill}
      renderMarker={({x, y, padding}) => (
        <Circle cx={x} cy={y} r={padding / 2} stroke={color} strokeWidth={3} fill={color} />
      )}
      renderProgressChild={() => (
        // Rounding up would show a failed 69.6 as the pass mark.
        <Text style={[Typography['16b'], {color}]}>{Math.floor(score)}</Text>
      )}
    />
  );
}
