import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {Keyboard, StyleSheet, type TextInput, View} from 'react-native';
import type {CommentRecord, NewComment, ReplyTarget} from '@/api/posts';
import {Editor, type EditorHandle} from '@/components/comments/mentions/Editor';
import {mention, readDraft, writeMarkup} from '@/components/comments/mentions/Editor/draft';
import {Button} from '@/components/elements/Button';
import {useDraft} from '@/components/hooks/useDraft';
import {requireLogin} from '@/navigation/guards';
import {openKeyboard} from '@/platform/keyboard';
import {Colors} from '@/theme';
import {ImagePreview} from './ImagePreview';
import {MentionList} from './MentionList';
import {photoActions} from './photoActions';
import {Replying} from './Replying';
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

/** The mention that an answer begins with. */
const openingOf = (user?: ReplyTarget) =>
  user?.id && user.name
    ? writeMarkup(
        mention(readDraft(''), 0, {id: String(user.id), name: user.name, obj: 'user'}).draft,
      )
    : '';

/** What she has written to somebody else goes on behind the name of whom she answers now. */
function answering(user: ReplyTarget, {content = '', replyTo, ...comment}: NewComment): NewComment {
  const before = openingOf(replyTo);
  const isNamed = !content || (before && content.startsWith(before));
  const written = isNamed ? openingOf(user) + content.slice(before.length) : content;
  return {...comment, content: written, replyTo: user};
}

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
  const [keyword, setKeyword] = useState('');
  const [isTracking, setIsTracking] = useState(false);
  const followed = useFollowedUsers(isTracking);
  const draft = useDraft<NewComment>({
    form,
    shape: {content: '', image: {uri: ''}, replyTo: {name: ''}},
    blank: {},
    isFree: ({content, image, replyTo}) => !content && !image && !replyTo,
    isEmpty: ({content = '', image, replyTo}) =>
      !image && (!content || content === openingOf(replyTo)),
  });
  const {content = '', image, replyTo} = draft.content;
  const canSend = Boolean(content || image);
  const photo = photoActions(draft.change, input);
  const focus = () => openKeyboard(input.current);

  const dropReply = () =>
    draft.change(({content, replyTo, ...comment}) => ({
      ...comment,
      content: content === openingOf(replyTo) ? '' : content,
    }));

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
    const comment = draft.read();
    if (!comment.content?.trim() && !comment.image) return;
    requireLogin(() => {
      onSendComment({...comment, content: comment.content || undefined, form});
      draft.change(() => ({}));
    });
  }

  const handle: CommentFormHandle = {
    setReplyTo(user) {
      if (draft.read().replyTo) return;
      draft.change(comment => answering(user, comment));
      focus();
    },
    answer({id, user}, commentId = id) {
      const target = {id: user?.id ?? undefined, name: user?.name ?? '', commentId};
      draft.change(comment => answering(target, comment));
      focus();
    },
    clearComment() {
      onClearComment?.();
      dropReply();
    },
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
      <ImagePreview image={image} onRemove={photo.remove} />
      {replyTo && <Replying user={replyTo} clearComment={handle.clearComment} />}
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
            value={content}
            onChangeText={content => draft.change(comment => ({...comment, content}))}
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
