import {StyleSheet} from 'react-native';
import Svg, {Defs, LinearGradient, Path, Stop} from 'react-native-svg';
import {Dimens} from '@/utils/scaling';

const HEIGHT = 268;

/** The blue ground behind the first cards. It lies in the list's header, and scrolls away with it. */
export const Backdrop = () => (
  <Svg aria-hidden width={Dimens.width} height={HEIGHT} style={styles.backdrop}>
    <Defs>
      <LinearGradient id="courses-backdrop" x1={0} y1={0} x2={0} y2={1}>
        <Stop offset={0} stopColor="#3F51B5" />
        <Stop offset={1} stopColor="#45B9E8" />
      </LinearGradient>
    </Defs>
    <Path d={`M0,0H${Dimens.width}V${HEIGHT - 64}L0,${HEIGHT}Z`} fill="url(#courses-backdrop)" />
  </Svg>
);

const styles = StyleSheet.create({backdrop: {position: 'absolute', top: 0, left: 0}});
