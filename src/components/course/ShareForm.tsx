import {type ReactNode, useId, useRef, useState} from 'react';
import {Keyboard, ScrollView, StyleSheet, Text, TextInput, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {CreatePostPayload} from '@/api/composer/records';
import {ActionButton} from '@/components/elements/ActionButton';
import {Avatar} from '@/components/images/Avatar';
import {Tag} from '@/components/PostCards/Tag';
import {CONTENT_TYPES, POST_TYPE} from '@/config/constants/content';
import {showToast} from '@/navigation';
import {captureView} from '@/platform/viewCapture';
import {type SelectedCourse, Storage} from '@/session/Storage';
import {uploadPost} from '@/store/uploads/actions';
import {Colors, Typography, theme} from '@/theme';

const LOWEST_INPUT = 100;
const PLACEHOLDER = 'Viết chia sẻ của bạn ...';
const FAILED = 'Đã xảy ra lỗi. Vui lòng thử lại sau!';

type ShareTarget = Pick<SelectedCourse, 'topic' | 'productId' | 'groupId'>;

type ShareFormProps = ShareTarget & {
  /** The card that becomes the post's picture. */
  children: ReactNode;
  /** The toast for a post that could not be sent. */
  failureMessage?: string;
  onShared: () => void;
};

function postOf(desc: string, {topic, productId = 0, groupId = 0}: ShareTarget): CreatePostPayload {
  return {
    desc,
    type: POST_TYPE.shareCourse,
    contentType: CONTENT_TYPES.article,
    isSensitive: 0,
    isAnonymous: 0,
    topicId: topic?.id && topic.id > 0 ? [topic.id] : [],
    ...(productId > 0 && {products: [productId]}),
    ...(groupId > 0 && {groupId}),
  };
}

/** Posts a picture of a card to the community, with what the user writes about it. */
export function ShareForm({
  children,
  failureMessage = FAILED,
  onShared,
  ...target
}: ShareFormProps) {
  const dispatch = useDispatch();
  const form = useId();
  const card = useRef<View>(null);
  const scroller = useRef<ScrollView>(null);
  const input = useRef<TextInput>(null);
  const text = useRef('');
  const [textInputHeight, setTextInputHeight] = useState(LOWEST_INPUT);
  const [isUploadingPost, setIsUploadingPost] = useState(false);

  function fail(message: string) {
    setIsUploadingPost(false);
    showToast({message});
  }

  function onSubmitPostCallback(isSent: boolean) {
    if (!isSent) return fail(failureMessage);
    setIsUploadingPost(false);
    onShared();
  }

  async function onSubmitPost() {
    Keyboard.dismiss();
    if (isUploadingPost) return;
    if (!text.current.trim()) return showToast({message: 'Vui lòng nhập nội dung chia sẻ!'});
    setIsUploadingPost(true);
    const picture = await captureView(card).catch(() => undefined);
    if (!picture) return fail(FAILED);
    const photo = {
      ...picture,
      id: picture.filename,
      mediaType: 'photo',
      creationTime: Date.now(),
      modificationTime: 0,
      duration: 0,
    };
    const post = postOf(text.current, target);
    dispatch(uploadPost(post, [photo], 'photo', onSubmitPostCallback, {pushNotify: true, form}));
  }

  return (
    <ScrollView
      ref={scroller}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      // The keyboard makes the screen lower; the field and its button stay above it.
      onLayout={() => input.current?.isFocused() && scroller.current?.scrollToEnd()}
      style={styles.screen}
    >
      <View style={styles.user}>
        <Avatar size={40} source={{uri: Storage.user?.avatar}} disabled />
        <Text style={styles.name}>{Storage.user?.name}</Text>
      </View>
      {children ? (
        <View ref={card} collapsable={false} style={styles.card}>
          {children}
        </View>
      ) : null}
      <View style={styles.panel}>
        <Tag tag={target.topic?.name} />
        <TextInput
          ref={input}
          multiline
          // An iPhone follows the last line only in a field that can't scroll by itself.
          scrollEnabled={false}
          aria-label={PLACEHOLDER}
          placeholder={PLACEHOLDER}
          placeholderTextColor="#A5ADBB"
          onChangeText={typed => {
            text.current = typed;
          }}
          onContentSizeChange={({nativeEvent: {contentSize}}) =>
            setTextInputHeight(Math.max(LOWEST_INPUT, contentSize.height))
          }
          onSubmitEditing={onSubmitPost}
          readOnly={isUploadingPost}
          style={[styles.input, {minHeight: textInputHeight}]}
        />
        <ActionButton
          title="Chia sẻ ngay"
          enabledColor={theme.STAR_COLOR}
          loading={isUploadingPost}
          onPress={onSubmitPost}
          style={styles.button}
          textStyle={Typography['16b']}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: {backgroundColor: theme.BORDER_COLOR},
  user: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    backgroundColor: Colors.white500,
  },
  name: {...Typography['14b'], flex: 1, color: Colors.ink900},
  card: {backgroundColor: Colors.white500},
  panel: {gap: 16, padding: 16, backgroundColor: Colors.white500},
  input: {
    ...Typography['14r'],
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.BACKGROUND_COLOR,
    textAlignVertical: 'top',
    color: Colors.ink900,
    outlineColor: theme.STAR_COLOR,
  },
  button: {height: 56, marginTop: 0, borderRadius: 28},
});
