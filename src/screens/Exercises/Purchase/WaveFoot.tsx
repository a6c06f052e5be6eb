import {Image} from 'expo-image';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

const wave = require('@assets/imgs/practice/img_background_modal_warning.webp');

/** Holds the button of a dialog on a picture that reaches to the edges of the card. */
export const WaveFoot = ({children}: {children: ReactNode}) => (
  <View style={styles.foot}>
    <Image source={wave} contentFit="fill" style={StyleSheet.absoluteFill} />
    {children}
  </View>
);

const styles = StyleSheet.create({foot: {margin: -20, marginTop: 0, padding: 20}});
