/*
 * Lays a full-size background picture behind whatever children it is given; the picture comes
 * first, so the children are drawn over it.
 */
import type {ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {Images} from '@/theme/images';

/** The ground of the onboarding's pages. */
export const NineMoons = ({children}: {children: ReactNode}) => (
  <View style={styles.page}>
    <Image aria-hidden source={Images.ninemoonbg} resizeMode="cover" style={styles.picture} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1},
  picture: {...StyleSheet.absoluteFill, width: '100%', height: '100%'},
});
