import type {RefObject} from 'react';
import type {TextInput} from 'react-native';
import type {NewComment} from '@/api/posts';
import {pickPhoto} from '@/navigation/pickPhoto';
import {openKeyboard} from '@/platform/keyboard';

/**
 * Attaches one photo to the comment that is being written, and takes it off. A new pick replaces it; a
 * cancelled one changes nothing.
 */
export const photoActions = (
  change: (edit: (comment: NewComment) => NewComment) => void,
  input: RefObject<TextInput | null>,
) => ({
  async pick() {
    input.current?.blur();
    const photo = await pickPhoto();
    if (!photo) return;
    const image = {...photo, ratio: photo.width / photo.height};
    change(comment => ({...comment, image}));
    openKeyboard(input.current);
  },
  remove: () => change(({image: _, ...comment}) => comment),
});
