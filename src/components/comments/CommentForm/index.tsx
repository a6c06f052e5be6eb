import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {Keyboard, StyleSheet, type TextInput, View} from 'react-native';
import type {NewComment} from '@/api/posts';
import {Editor, type EditorHandle} from '@/components/comments/mentions';
import {Button} from '@/components/elements/Button';
import {requireLogin} from '@/navigation/guards';
import {Colors} from '@/theme';
import {ImagePreview} from './ImagePreview';
import {MentionList} from './MentionList';
import {Replying} from './Replying';
import {useAttachedPhoto} from './useAttachedPhoto';
import {useFollowedUsers} from './useFollowedUsers';

type ReplyUser = {id: number | string; name: string; obj?: string};

export type CommentFormHandle = {
  /** Names whom the user answers, until that is sent or given up; a second name is ignored. */
  setReplyTo: (user: ReplyUser) => void;
  /** Names somebody else instead, without a word to `onClearComment`. */
  replaceReplyTo: (user: ReplyUser) => void;
  /** What the banner's close button does. */
  clearComment: () => void;
  /** Puts a refused comment back as it was written, if the form is empty; tells whether it did. */
  giveBack: (comment: NewComment) => boolean;
  focus: () => void;
};

type CommentFormProps = {
  ref?: Ref<CommentFormHandle>;
  /** Takes the form when it is first shown. */
  forwardRef?: (form: CommentFormHandle) => void;
  inputRef?: (input: TextInput | null) => void;
  /** Takes the text with its mention markup, and the photo. */
  onSendComment: (comment: NewComment) => void;
  /** Hears that the user no longer answers somebody. */
  onClearComment?: () => void;
};

/** Whom each sent comment answered. */
const answeredBy = new WeakMap<NewComment, ReplyUser>();

/** The bar in which a comment is written: a text with mentions, and one photo. It sends nothing. */
export function CommentForm({
  ref,
  forwardRef,
  inputRef,
  onSendComment,
  onClearComment,
}: CommentFormProps) {
  const editor = useRef<EditorHandle>(null);
  const input = useRef<TextInput | null>(null);
  const [hasText, setHasText] = useState(false);
  const [keyword, setKeyword] = useState('');
  const [isTracking, setIsTracking] = useState(false);
  const followed = useFollowedUsers(isTracking);
  const [replyingTo, setReplyingTo] = useState<ReplyUser>();
  const focus = () => input.current?.focus();
  const photo = useAttachedPhoto(focus);
  // Owners may call several operations before the form is drawn again. `opening` is the text that a
  // reply began with.
  const now = useRef<{text: string; reply?: {opening: string}}>({text: ''});

  function setReplyTo(user: ReplyUser) {
    if (now.current.reply) return;
    let opening = '';
    if (!now.current.text) {
      editor.current?.addMention({id: String(user.id), name: user.name, obj: 'user'});
      opening = now.current.text;
    }
    now.current.reply = {opening};
    setReplyingTo(user);
    focus();
  }

  function dropReply() {
    const {reply, text} = now.current;
    if (reply && text === reply.opening) editor.current?.clearInput();
    now.current.reply = undefined;
    setReplyingTo(undefined);
  }

  function clearComment() {
    onClearComment?.();
    dropReply();
  }

  function send() {
    Keyboard.dismiss();
    const {text} = now.current;
    if (!text.trim() && !photo.image) return;
    requireLogin(() => {
      const comment = {content: text || undefined, image: photo.image};
      if (replyingTo) answeredBy.set(comment, replyingTo);
      onSendComment(comment);
      editor.current?.clearInput();
      dropReply();
      photo.remove();
    });
  }

  function giveBack(comment: NewComment) {
    if (now.current.text || now.current.reply || photo.image) return false;
    editor.current?.setText(comment.content ?? '');
    photo.attach(comment.image ?? undefined);
    const user = answeredBy.get(comment);
    if (user) now.current.reply = {opening: ''};
    setReplyingTo(user);
    return true;
  }

  const handle = {
    setReplyTo,
    replaceReplyTo(user: ReplyUser) {
      dropReply();
      setReplyTo(user);
    },
    clearComment,
    giveBack,
    focus,
  };
  useImperativeHandle(ref, () => handle);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once; what it hands over stays valid
  useEffect(() => forwardRef?.(handle), []);

  const canSend = hasText || Boolean(photo.image);
  return (
    <View style={styles.form}>
      <MentionList
        staticMentionsList
        keyword={keyword}
        isTrackingStarted={isTracking}
        listMentions={followed.users}
        isLoading={followed.isLoading}
        onSuggestionTap={({id, name}) => {
          editor.current?.addMention({id: String(id), name: name ?? '', obj: 'user'});
          focus();
        }}
      />
      <ImagePreview image={photo.image} onRemove={photo.remove} />
      {replyingTo && <Replying user={replyingTo} clearComment={clearComment} />}
      <View style={styles.row}>
        <Button
          icon="ic-camera"
          aria-label="Thêm ảnh"
          onPress={photo.pick}
          hitSlop={NO_REACH}
          style={styles.button}
          iconColor={Colors.ink400}
        />
        <View style={styles.field}>
          <Editor
            ref={editor}
            inputRef={instance => {
              input.current = instance;
              inputRef?.(instance);
            }}
            onChangeText={text => {
              now.current.text = text;
              setHasText(text !== '');
            }}
            onShowMentions={() => setIsTracking(true)}
            onHideMentions={() => setIsTracking(false)}
            onUpdateMentionKeyword={setKeyword}
          />
        </View>
        <Button
          icon="ic-fly"
          aria-label="Gửi bình luận"
          disabled={!canSend}
          iconColor={canSend ? Colors.primaryA500 : Colors.ink900}
          onPress={send}
          hitSlop={NO_REACH}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/** The buttons are large, and close to what stands above them. */
const NO_REACH = {};

const styles = StyleSheet.create({
  form: {
    width: '100%',
    // Over the keyboard of a small phone, the list of mentions gives way to the field.
    flexShrink: 1,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.ink100,
    backgroundColor: Colors.white500,
  },
  row: {flexDirection: 'row', alignItems: 'flex-end'},
  button: {width: 56, height: 56},
  field: {
    flex: 1,
    minHeight: 36,
    marginVertical: 9,
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 16,
    overflow: 'hidden',
  },
});
