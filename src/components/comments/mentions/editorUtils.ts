// Pure helpers for a text input that shows mentions as plain text ("@Lan") and knows where they are.
import type {ReactNode} from 'react';
import {findMentions, type MentionToken} from './markup';

type Selection = {start: number; end: number};
/** First and last index of a mention in the plain text. */
type MentionRange = [first: number, last: number];
export type MentionTarget = Pick<MentionToken, 'id' | 'obj' | 'name'>;
export type MentionMap = Map<MentionRange, MentionTarget>;

export const specialTagsEnum = {
  mention: 'mention',
  strong: 'strong',
  italic: 'italic',
  underline: 'underline',
} as const;

export const isEmpty = (text: string) => text === '';
export const between = (x: number, low: number, high: number) => low <= x && x <= high;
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

/** A line as its plain stretches and its mentions, in order. */
function piecesOf(line: string): (string | MentionToken)[] {
  const pieces: (string | MentionToken)[] = [];
  let read = 0;
  for (const mention of findMentions(line)) {
    if (mention.start > read) pieces.push(line.slice(read, mention.start));
    pieces.push(mention);
    read = mention.end + 1;
  }
  if (read < line.length) pieces.push(line.slice(read));
  return pieces;
}

/** The text as the user reads it, and where its mentions stand in it. */
export function getMentionsWithInputText(text: string): {map: MentionMap; newValue: string} {
  const map: MentionMap = new Map();
  let newValue = '';
  for (const [index, line] of text.split('\n').entries()) {
    if (index > 0) newValue += '\n';
    for (const piece of piecesOf(line)) {
      if (typeof piece === 'string') {
        newValue += piece;
        continue;
      }
      const {id, obj, name} = piece;
      map.set([newValue.length, newValue.length + name.length], {id, obj, name});
      newValue += `@${name}`;
    }
  }
  return {map, newValue};
}

export function displayTextWithMentions(
  text: string,
  render: (display: string, key: string) => ReactNode,
): ReactNode[] | null {
  if (isEmpty(text)) return null;
  return text.split('\n').flatMap((line, lineIndex) => {
    let count = 0;
    const shown = piecesOf(line).map(piece =>
      typeof piece === 'string'
        ? piece
        : render(`@${piece.name}`, `${count++}-${piece.id}-${lineIndex}`),
    );
    return [...shown, '\n'];
  });
}

export const getSelectedMentionKeys = (map: MentionMap, {start, end}: Selection) =>
  [...map.keys()].filter(([s, e]) => between(s, start, end) || between(e, start, end));

export const findMentionKeyInMap = (map: MentionMap, index: number) =>
  [...map.keys()].find(([s, e]) => between(index, s, e));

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
