// Pure helpers for a text input that shows mentions as plain text ("@Lan") and knows where they are.
import {findMentions} from './markup';
import {
  between,
  displayTextWithMentions,
  findMentionKeyInMap,
  getMentionsWithInputText,
  isEmpty,
  type MentionMap,
  type MentionRange,
} from './plainText';

export * from './plainText';

type Selection = {start: number; end: number};

export const specialTagsEnum = {
  mention: 'mention',
  strong: 'strong',
  italic: 'italic',
  underline: 'underline',
} as const;

export const sum = (a: number, b: number) => a + b;
export const diff = (a: number, b: number) => Math.abs(a - b);
export const isKeysAreSame = (a: MentionRange, b: MentionRange) => String(a) === String(b);
export const getLastKeyInMap = (map: MentionMap) => [...map.keys()].at(-1);

/** True when the next record has the field and it is a new value. */
export const whenTrue = <Key extends string>(
  next: Partial<Record<Key, unknown>>,
  previous: Partial<Record<Key, unknown>>,
  key: Key,
) => Boolean(next[key]) && next[key] !== previous[key];

export const getSelectedMentionKeys = (map: MentionMap, {start, end}: Selection) =>
  [...map.keys()].filter(([s, e]) => between(s, start, end) || between(e, start, end));

/** Moves the selected mentions by `shift`, to the right when `forward`. */
export function updateRemainingMentionsIndexes(
  map: MentionMap,
  selection: Selection,
  shift: number,
  forward: boolean,
): MentionMap {
  const moved = new Map(map);
  const step = forward ? shift : -shift;
  for (const key of getSelectedMentionKeys(map, selection)) {
    const target = map.get(key);
    moved.delete(key);
    if (target) moved.set([key[0] + step, key[1] + step], target);
  }
  return moved;
}

const lengthOf = ({start, end}: Selection) => end - start;

/** A growing selection takes mentions as a whole, a shrinking one leaves them out as a whole. */
export function addMenInSelection(
  selection: Selection,
  previous: Selection,
  map: MentionMap,
): Selection {
  const {start, end} = selection;
  const widened = {...selection};
  const grows = lengthOf(selection) > lengthOf(previous);
  for (const [s, e] of map.keys()) {
    if (grows) {
      if (between(start, s, e)) widened.start = s;
      if (between(end - 1, s, e)) widened.end = e + 1;
    } else {
      if (between(start, s, e)) widened.start = e + 1;
      if (between(end, s, e)) widened.end = s;
    }
  }
  return widened;
}

/** Where the cursor lands instead of inside a mention; never moved while the user types. */
export function moveCursorToMentionBoundry(
  selection: Selection,
  previous: Selection,
  map: MentionMap,
  isTyping: boolean,
): Selection {
  if (isTyping) return selection;
  let moved = selection;
  for (const [s, e] of map.keys()) {
    if (previous.start > selection.start && between(selection.start, s, e)) {
      moved = {start: s, end: s};
    } else if (between(selection.start - 1, s, e)) {
      moved = {start: e + 1, end: e + 1};
    }
  }
  return moved;
}

export const EU = {
  specialTagsEnum,
  isEmpty,
  between,
  sum,
  diff,
  isKeysAreSame,
  getLastKeyInMap,
  whenTrue,
  findMentions,
  getMentionsWithInputText,
  displayTextWithMentions,
  getSelectedMentionKeys,
  findMentionKeyInMap,
  updateRemainingMentionsIndexes,
  addMenInSelection,
  moveCursorToMentionBoundry,
};
