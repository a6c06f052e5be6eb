import {Platform, Share} from 'react-native';
import type {Share as ShareFunction} from './types';

export const share: ShareFunction = async ({title, message, url, subject}) => {
  // Android's sheet takes one text only, so the link goes into it.
  const text = Platform.OS === 'ios' ? message : [message, url].filter(Boolean).join('\n');
  await Share.share({title, message: text ?? '', url}, {subject, dialogTitle: title});
};
