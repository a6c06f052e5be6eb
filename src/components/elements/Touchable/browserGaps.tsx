// What a phone's touchable does by itself and a browser's lacks: see the browser's file.
import type {Insets, TextProps} from 'react-native';

export const HitArea = (_: {hitSlop: Insets | number}) => null;

export const spaceKeyPress = (_onPress: ((event: never) => void) | null | undefined) => ({});

export const enterKeyLinks = {};

export const textLink: TextProps = {role: 'link'};
