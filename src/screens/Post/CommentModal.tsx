import {useEffect, useRef, useState} from 'react';
import {Keyboard, StyleSheet, type TextInput, View} from 'react-native';
import type {NewComment} from '@/api/posts';
import {ImagePreview, useAttachedPhoto} from '@/components/comments';
import {Editor, type EditorHandle} from '@/components/comments/mentions/Editor';
import {BottomInset} from '@/components/elements/BottomInset';
import {Button} from '@/components/elements/Button';
import {Touchable} from '@/components/elements/Touchable';
import {useBackKey} from '@/components/hooks/useBackKey';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {useUnsent} from '@/components/hooks/useUnsent';
import {closeModal} from '@/components/modals/closeModal';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';

/** Writes one comment over the current screen. Whoever opened it sends what it hands over. */
export function CommentModal({
  componentId,
  onSendComment,
  form = '',
  placeholder = 'Viết bình luận...',
  onTextChange,
}: ScreenProps<typeof Screens.CommentModal>) {
  const input = useRef<TextInput>(null);
  const editor = useRef<EditorHandle>(null);
  const [content, setContent] = useState('');
  const focus = () => input.current?.focus();
  const photo = useAttachedPhoto(focus);
  useEffect(() => input.current?.focus(), []);

  const canSend = content.trim() !== '' || Boolean(photo.image);
  const read = (): NewComment => ({content, image: photo.image, form});
  const unsent = useUnsent({
    form,
    shape: {content: '', image: {uri: ''}},
    isFree: !canSend,
    blank: {},
    read,
    write(comment) {
      editor.current?.setText(comment.content ?? '');
      photo.attach(comment.image ?? undefined);
    },
  });

  const close = usePressDebounce(() => {
    input.current?.blur();
    Keyboard.dismiss();
    closeModal(componentId);
  });
  useBackKey(close);

  const send = () => {
    unsent.forget();
    onSendComment?.(read());
    close();
  };

  return (
    <View style={styles.screen}>
      <Touchable
        aria-label="Đóng"
        activeOpacity={1}
        onPress={() => close()}
        style={styles.outside}
      />
      <View role="dialog" aria-label={placeholder} style={styles.form}>
        <View style={styles.box}>
          <ImagePreview image={photo.image} onRemove={photo.remove} />
          <View style={styles.row}>
            <Button
              icon="ic-picture"
              iconColor={GREY}
              onPress={() => {
                input.current?.blur();
                photo.pick();
              }}
              style={styles.button}
            />
            <Editor
              ref={editor}
              inputRef={input}
              placeholder={placeholder}
              minHeight={36}
              maxHeight={120}
              onChangeText={text => {
                setContent(text);
                onTextChange?.(text);
              }}
              style={styles.field}
            />
            <Button
              icon="ic-fly"
              aria-label="Gửi bình luận"
              iconColor={canSend ? '#ff6699' : GREY}
              disabled={!canSend}
              onPress={send}
              style={styles.button}
            />
          </View>
        </View>
        <BottomInset />
      </View>
    </View>
  );
}

const GREY = '#A5ADBB';

const styles = StyleSheet.create({
  screen: {flex: 1},
  outside: {flex: 1},
  form: {minHeight: 56, maxHeight: 450, padding: 8, backgroundColor: Colors.white500},
  box: {borderWidth: 1, borderColor: Colors.ink100, borderRadius: 20, overflow: 'hidden'},
  row: {flexDirection: 'row', alignItems: 'flex-end'},
  button: {width: 44, height: 38},
  field: {flex: 1},
});
