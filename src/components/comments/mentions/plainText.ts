// The text of an input that shows mentions as plain text ("@Lan"), and where they stand in it.
import type {ReactNode} from 'react';
import {findMentions, type MentionToken} from './markup';

/** First and last index of a mention in the plain text. */
export type MentionRange = [first: number, last: number];
export type MentionTarget = Pick<MentionToken, 'id' | 'obj' | 'name'>;
export type MentionMap = Map<MentionRange, MentionTarget>;

export const isEmpty = (text: string) => text === '';
export const between = (x: number, low: number, high: number) => low <= x && x <= high;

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

export const findMentionKeyInMap = (map: MentionMap, index: number) =>
  [...map.keys()].find(([s, e]) => between(index, s, e));
