import type {ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {Images} from '@/theme/images';

/** The ground of the pages from the sign-in to the end of the onboarding. */
export const NineMoons = ({children}: {children: ReactNode}) => (
  <View style={styles.page}>
    <Image aria-hidden source={Images.ninemoonbg} resizeMode="cover" style={styles.picture} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  // The picture's own colour, until that is there.
  page: {flex: 1, backgroundColor: '#FFF8F0'},
  picture: {...StyleSheet.absoluteFill, width: '100%', height: '100%'},
});
