/*
 * Hands the content to the browser's share sheet where there is one, and else shows it in an alert
 * with a button that copies it.
 */
import {showAlert} from '../alert';
import {copyText} from '../clipboard';
import type {Share} from './types';

export const share: Share = async ({title, message, url, subject}) => {
  if (navigator.share) {
    await navigator.share({title: subject || title, text: message, url}).catch(error => {
      if (error.name !== 'AbortError') throw error; // the user closed the sheet
    });
    return;
  }
  // Missing parts drop out, so a link alone gets no empty line before it.
  const text = [message, url].filter(Boolean).join('\n');
  showAlert({
    title: 'Chia sẻ',
    message: text,
    buttons: [
      {text: 'Đóng', style: 'cancel'},
      {text: 'Sao chép', onPress: () => void copyText(text)},
    ],
  });
};
