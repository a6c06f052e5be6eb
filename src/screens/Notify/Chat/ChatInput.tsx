// The bar in which a message is written: a text that grows, and one photo.
import {useRef} from 'react';
import {Keyboard, Pressable, StyleSheet, type TextInput, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ImagePreview} from '@/components/comments/CommentForm/ImagePreview';
import {FontIcon} from '@/components/elements/FontIcon';
import {GrowingInput} from '@/components/elements/GrowingInput';
import {TapArea} from '@/components/elements/TapArea';
import {Touchable} from '@/components/elements/Touchable';
import {useDraft} from '@/components/hooks/useDraft';
import {pickPhoto} from '@/navigation/pickPhoto';
import {signInAgain} from '@/navigation/signInAgain';
import {openKeyboard} from '@/platform/keyboard';
import type {PickedPhoto} from '@/platform/photoPicker';
import {hasSignInEnded} from '@/session/endedSignIn';
import {Colors} from '@/theme';

export type Draft = {text: string; photo: PickedPhoto | null};

type ChatInputProps = {
  /** A message that was not sent comes back to the form with this name. */
  form: string;
  onChat: (text: string, photo: PickedPhoto | null) => void;
  isDismissKeyboard?: boolean;
};

const EMPTY: Draft = {text: '', photo: null};

export function ChatInput({form, onChat, isDismissKeyboard = false}: ChatInputProps) {
  const {bottom} = useSafeAreaInsets();
  const field = useRef<TextInput>(null);
  const draft = useDraft<Draft>({
    form,
    shape: EMPTY,
    blank: EMPTY,
    isFree: ({text, photo}) => !text && !photo,
  });
  const {text, photo} = draft.content;
  const canSend = Boolean(text.trim() || photo);
  const change = (part: Partial<Draft>) => draft.change(latest => ({...latest, ...part}));

  async function pick() {
    field.current?.blur();
    const photo = await pickPhoto();
    if (photo) change({photo});
  }

  function send() {
    if (!canSend) return;
    // She finds her text in the field when she comes back from there.
    if (hasSignInEnded()) return signInAgain();
    // A browser has moved the focus to the button.
    if (isDismissKeyboard) Keyboard.dismiss();
    else if (text) field.current?.focus();
    onChat(text.trim(), photo);
    draft.change(() => EMPTY);
  }

  return (
    <View style={[styles.bar, {paddingBottom: bottom}]}>
      <ImagePreview image={photo} width={88} onRemove={() => change({photo: null})} />
      <View style={styles.row}>
        <TapArea aria-label="Thêm ảnh" onPress={pick} style={styles.button}>
          <FontIcon name="ic-picture" size={24} color={Colors.ink400} />
        </TapArea>
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={() => openKeyboard(field.current)}
          style={styles.field}
        >
          <GrowingInput
            ref={field}
            aria-label="Tin nhắn"
            placeholder="Viết bình luận..."
            value={text}
            onChangeText={text => change({text})}
            maxHeight={180}
          />
        </Pressable>
        <Touchable
          aria-label="Gửi tin nhắn"
          disabled={!canSend}
          onPress={send}
          style={styles.button}
        >
          <FontIcon name="ic-fly" size={24} color={canSend ? Colors.primaryB300 : Colors.ink300} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Above a keyboard a long text gives way, so that the buttons stay in view.
  bar: {flexShrink: 1, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.ink100},
  row: {flexShrink: 1, minHeight: 56, flexDirection: 'row'},
  button: {
    width: 52,
    height: 56,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
  },
  field: {
    flex: 1,
    marginVertical: 8,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: Colors.ink50,
  },
});
