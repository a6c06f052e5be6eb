import Svg, {Path, Rect} from 'react-native-svg';

export const MicrophoneIcon = ({size, color}: {size: number; color: string}) => (
  <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
    <Rect x={8} y={1.5} width={8} height={14} rx={4} fill={color} />
    <Path
      d="M5 11.5a7 7 0 0 0 14 0M12 18.5v4"
      fill="none"
      stroke={color}
      strokeWidth={1.8}
      strokeLinecap="round"
    />
  </Svg>
);
