/*
 * Lays the poster over its whole parent, or draws nothing without one; touches pass through to
 * what lies beneath.
 */
import {Image} from 'expo-image';
import {StyleSheet} from 'react-native';
import type {VideoProps} from './types';

export const Poster = ({poster, posterFit}: Pick<VideoProps, 'poster' | 'posterFit'>) =>
  poster ? (
    <Image
      source={{uri: poster}}
      contentFit={posterFit}
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
    />
  ) : null;
