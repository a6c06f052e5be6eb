/*
 * Writes position and duration as one text, each formatted by convertLabelTimePlayer, with a slash
 * and no spaces between them.
 */
import {type StyleProp, Text, type TextStyle} from 'react-native';
import type {TrackProgress} from '@/platform/audio';
import {convertLabelTimePlayer} from '@/utils/timing';

type TrackTimeProps = TrackProgress & {style: StyleProp<TextStyle>};

export const TrackTime = ({position, duration, style}: TrackTimeProps) => (
  <Text style={style}>
    {[position, duration].map(time => convertLabelTimePlayer(time)).join('/')}
  </Text>
);
