import {type Ref, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputScrollEvent,
  View,
  type ViewStyle,
} from 'react-native';
import {Colors, Typography} from '@/theme';
import {displayTextWithMentions, type MentionTarget} from '../plainText';
import {type Edit, mention, readDraft, trackedKeyword, type, writeMarkup} from './draft';

export type EditorHandle = {
  /** Puts a mention in place of the "@…" being typed, or at the cursor. */
  addMention: (target: MentionTarget) => void;
};

type EditorProps = {
  ref?: Ref<EditorHandle>;
  inputRef?: Ref<TextInput>;
  /** The text with its markup. The field goes on with its own until this is another one. */
  value?: string;
  placeholder?: string;
  minHeight?: number;
  /** A longer text scrolls. */
  maxHeight?: number;
  /** Takes the text with its markup. */
  onChangeText?: (markup: string) => void;
  onBlur?: () => void;
  /** The user has typed "@", and may look for somebody. */
  onShowMentions?: () => void;
  onHideMentions?: () => void;
  /** Takes the "@" and the word after it. */
  onUpdateMentionKeyword?: (keyword: string) => void;
  onDeleteMention?: (target: MentionTarget) => void;
  style?: StyleProp<ViewStyle>;
};

/** A text field in which "@" mentions people. */
export function Editor({
  ref,
  inputRef,
  value,
  placeholder = 'Bình luận...',
  minHeight = 36,
  maxHeight = 160,
  style,
  ...listeners
}: EditorProps) {
  const [draft, setDraft] = useState(() => readDraft(''));
  const [selection, setSelection] = useState<{start: number; end: number}>();
  const [scrolled, setScrolled] = useState(0);
  // Events may follow each other faster than the component is drawn.
  const now = useRef({draft, cursor: draft.text.length, keyword: undefined as string | undefined});

  function track() {
    const {draft, cursor, keyword: previous} = now.current;
    const keyword = trackedKeyword(draft, cursor);
    now.current.keyword = keyword;
    if (keyword === previous) return;
    if (keyword === undefined) return listeners.onHideMentions?.();
    if (previous === undefined) listeners.onShowMentions?.();
    listeners.onUpdateMentionKeyword?.(keyword);
  }

  function show({draft, cursor}: Edit) {
    Object.assign(now.current, {draft, cursor});
    setDraft(draft);
  }

  function take(edit: Edit) {
    const {draft, removed} = edit;
    show(edit);
    for (const target of removed) listeners.onDeleteMention?.(target);
    listeners.onChangeText?.(writeMarkup(draft));
    track();
  }

  /** For a text that differs from what the input holds: the cursor would go astray. */
  function takeOver(edit: Edit) {
    take(edit);
    setSelection({start: edit.cursor, end: edit.cursor});
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another text from outside
  useLayoutEffect(() => {
    if (value === undefined || value === writeMarkup(now.current.draft)) return;
    const draft = readDraft(value);
    const cursor = draft.text.length;
    show({draft, cursor, removed: []});
    setSelection({start: cursor, end: cursor});
    track();
  }, [value]);

  useImperativeHandle(ref, () => ({
    addMention: target => takeOver(mention(now.current.draft, now.current.cursor, target)),
  }));

  return (
    <View style={[styles.box, {minHeight, maxHeight}, style]}>
      {/* The same text in the same place: it gives the field its height and marks the mentions. */}
      <Text aria-hidden style={[styles.text, styles.marks, {transform: [{translateY: -scrolled}]}]}>
        {displayTextWithMentions(writeMarkup(draft), renderMark)?.slice(0, -1)}
        {/* An empty last line has its height too. */}
        {'\u200b'}
      </Text>
      <TextInput
        ref={inputRef}
        multiline
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={Colors.ink400}
        underlineColorAndroid="transparent"
        value={draft.text}
        selection={selection}
        onChangeText={text => {
          const edit = type(now.current.draft, text, now.current.cursor);
          if (edit.draft.text === text) take(edit);
          else takeOver(edit);
        }}
        onSelectionChange={({nativeEvent}) => {
          now.current.cursor = nativeEvent.selection.end;
          setSelection(undefined);
          track();
        }}
        onBlur={listeners.onBlur}
        onScroll={event => setScrolled(scrollOffset(event))}
        style={[styles.text, styles.input]}
      />
    </View>
  );
}

const renderMark = (display: string, key: string) => (
  <Text key={key} style={styles.mention}>
    {display}
  </Text>
);

/** A browser's text field tells where it is, not where it has scrolled to. */
const scrollOffset = ({nativeEvent, target}: TextInputScrollEvent) =>
  nativeEvent.contentOffset?.y ?? (target as unknown as {scrollTop?: number}).scrollTop ?? 0;

const styles = StyleSheet.create({
  box: {overflow: 'hidden'},
  text: {...Typography['14r'], paddingHorizontal: 12, paddingTop: 7, paddingBottom: 8},
  marks: {color: 'transparent'},
  mention: {backgroundColor: Colors.primaryA50},
  input: {
    ...StyleSheet.absoluteFill,
    textAlignVertical: 'top',
    color: Colors.ink900,
    // A browser's ring is drawn unless both are set.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
