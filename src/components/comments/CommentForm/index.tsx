import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {Keyboard, StyleSheet, type TextInput, View} from 'react-native';
import type {CommentRecord, NewComment, ReplyTarget} from '@/api/posts';
import {Editor, type EditorHandle} from '@/components/comments/mentions/Editor';
import {Button} from '@/components/elements/Button';
import {useUnsent} from '@/components/hooks/useUnsent';
import {requireLogin} from '@/navigation/guards';
import {Colors} from '@/theme';
import {ImagePreview} from './ImagePreview';
import {MentionList} from './MentionList';
import {Replying} from './Replying';
import {useAttachedPhoto} from './useAttachedPhoto';
import {useFollowedUsers} from './useFollowedUsers';

export type CommentFormHandle = {
  /** Names whom the user answers, until that is sent or given up; a second name is ignored. */
  setReplyTo: (user: ReplyTarget) => void;
  /** Begins a reply to this comment, in place of another one. A reply's `parentId` tells where it goes. */
  answer: (comment: CommentRecord, parentId?: number) => void;
  /** What the banner's close button does. */
  clearComment: () => void;
  focus: () => void;
};

type CommentFormProps = {
  ref?: Ref<CommentFormHandle>;
  /** Takes the form when it is first shown. */
  forwardRef?: (form: CommentFormHandle) => void;
  inputRef?: (input: TextInput | null) => void;
  /** The name under which a comment that can't be sent waits for this form. */
  form: string;
  /** Takes the text with its mention markup, the photo, and whom it answers. */
  onSendComment: (comment: NewComment) => void;
  /** Hears that the user no longer answers somebody. */
  onClearComment?: () => void;
};

/** The bar in which a comment is written: a text with mentions, and one photo. It sends nothing. */
export function CommentForm({
  ref,
  forwardRef,
  inputRef,
  form,
  onSendComment,
  onClearComment,
}: CommentFormProps) {
  const editor = useRef<EditorHandle>(null);
  const input = useRef<TextInput | null>(null);
  const [hasText, setHasText] = useState(false);
  /** More than the mention that a reply began with. */
  const [hasOwnText, setHasOwnText] = useState(false);
  const [keyword, setKeyword] = useState('');
  const [isTracking, setIsTracking] = useState(false);
  const followed = useFollowedUsers(isTracking);
  const [replyingTo, setReplyingTo] = useState<ReplyTarget>();
  const focus = () => input.current?.focus();
  const photo = useAttachedPhoto(focus);
  // Owners may call several operations before the form is drawn again. `opening` is the text that a
  // reply began with.
  const now = useRef<{text: string; reply?: {opening: string}}>({text: ''});

  function setReplyTo(user: ReplyTarget) {
    if (now.current.reply) return;
    let opening = '';
    if (!now.current.text && user.id) {
      editor.current?.addMention({id: String(user.id), name: user.name, obj: 'user'});
      opening = now.current.text;
      setHasOwnText(false);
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

  const read = (): NewComment => ({
    content: now.current.text || undefined,
    image: photo.image,
    replyTo: replyingTo,
    form,
  });

  const sendsOnBlur = useRef(false);
  function send() {
    if (!input.current?.isFocused()) return handOver();
    // An iPhone accepts the keyboard's correction as the field loses the focus, and tells of it then.
    sendsOnBlur.current = true;
    Keyboard.dismiss();
  }
  function onBlur() {
    if (sendsOnBlur.current) handOver();
  }

  function handOver() {
    sendsOnBlur.current = false;
    if (!now.current.text.trim() && !photo.image) return;
    requireLogin(() => {
      onSendComment(read());
      editor.current?.clearInput();
      dropReply();
      photo.remove();
    });
  }

  function write({content = '', image, replyTo}: NewComment) {
    editor.current?.setText(content);
    photo.attach(image ?? undefined);
    const opening =
      new RegExp(`^@\\[[^\\]]+\\]:user\\(${replyTo?.id}\\) `).exec(content)?.[0] ?? '';
    now.current.reply = replyTo && {opening};
    setReplyingTo(replyTo);
  }
  const canSend = hasText || Boolean(photo.image);
  useUnsent({
    form,
    shape: {content: '', image: {uri: ''}, replyTo: {name: ''}},
    isFree: !canSend && !replyingTo,
    isEmpty: !hasOwnText && !photo.image,
    blank: {},
    read,
    write,
  });

  const handle = {
    setReplyTo,
    answer({id, user}: CommentRecord, commentId = id) {
      const {text, reply} = now.current;
      const hasNamed = reply?.opening && text.startsWith(reply.opening);
      // What she has written to somebody else goes on behind the name of whom she answers now.
      const written = hasNamed ? text.slice(reply.opening.length) : '';
      if (written) editor.current?.clearInput();
      dropReply();
      setReplyTo({id: user?.id ?? undefined, name: user?.name ?? '', commentId});
      if (written) editor.current?.setText(now.current.text + written);
    },
    clearComment,
    focus,
  };
  useImperativeHandle(ref, () => handle);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once; what it hands over stays valid
  useEffect(() => forwardRef?.(handle), []);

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
              setHasOwnText(text !== '' && text !== now.current.reply?.opening);
            }}
            onBlur={onBlur}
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
