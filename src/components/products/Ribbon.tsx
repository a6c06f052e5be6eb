import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Picture} from '@/components/images/Picture';
import type {PictureSource} from '@/components/images/sources';
import {TYPE_IC_SALE} from '@/config/constants/images';

type RibbonProps = {source?: PictureSource; style?: StyleProp<ViewStyle>; children?: ReactNode};

/** The small flag in the upper left corner of a picture, with a rank or a discount on it. */
export const Ribbon = ({source = TYPE_IC_SALE.ic_red, style, children}: RibbonProps) => (
  <View style={[styles.ribbon, style]}>
    <Picture source={source} contentFit="fill" style={styles.picture} />
    <View>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  ribbon: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 24,
    height: 32,
    paddingBottom: 5,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  picture: {position: 'absolute', top: 0, left: 0, width: '100%', height: '100%'},
});
