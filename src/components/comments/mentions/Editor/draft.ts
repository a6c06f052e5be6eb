// What is being written: the text as the user sees it, and where its mentions stand in it.

import {markupOf} from '../markup';
import {
  findMentionKeyInMap,
  getMentionsWithInputText,
  type MentionMap,
  type MentionTarget,
} from '../plainText';

type Draft = {text: string; mentions: MentionMap};
export type Edit = {draft: Draft; cursor: number; removed: MentionTarget[]};

export function readDraft(markup: string): Draft {
  const {map, newValue} = getMentionsWithInputText(markup);
  return {text: newValue, mentions: map};
}

export function writeMarkup({text, mentions}: Draft): string {
  let markup = '';
  let read = 0;
  for (const [[first, last], target] of [...mentions].sort(([a], [b]) => a[0] - b[0])) {
    markup += text.slice(read, first) + markupOf(target);
    read = last + 1;
  }
  return markup + text.slice(read);
}

/** Puts a text in place of [start, end). A mention that loses a character goes as a whole. */
function replace({text, mentions}: Draft, start: number, end: number, insertion: string): Edit {
  const removed: MentionTarget[] = [];
  const kept: [[number, number], MentionTarget][] = [];
  let from = start;
  let to = end;
  for (const [[first, last], target] of mentions) {
    if (last < start || first >= end) {
      kept.push([[first, last], target]);
      continue;
    }
    removed.push(target);
    // Typing into a mention only turns it into plain text.
    if (start === end) continue;
    from = Math.min(from, first);
    to = Math.max(to, last + 1);
  }
  const shift = insertion.length - (to - from);
  return {
    draft: {
      text: text.slice(0, from) + insertion + text.slice(to),
      mentions: new Map(
        kept.map(([[first, last], target]) =>
          first >= to ? [[first + shift, last + shift], target] : [[first, last], target],
        ),
      ),
    },
    cursor: from + insertion.length,
    removed,
  };
}

/** Takes over what the input says. `cursor` is where it stood before: "a" typed into "aa" is there. */
export function type(draft: Draft, next: string, cursor: number): Edit {
  const {text} = draft;
  const shorter = Math.min(text.length, next.length);
  let start = 0;
  while (start < Math.min(cursor, shorter) && text[start] === next[start]) start += 1;
  let tail = 0;
  while (tail < shorter - start && text.at(-1 - tail) === next.at(-1 - tail)) tail += 1;
  const edit = replace(draft, start, text.length - tail, next.slice(start, next.length - tail));
  // A keyboard that gives "ngoc" its accent changes a letter before the cursor, which stays.
  const kept = edit.draft.text.length - (text.length - cursor);
  return {...edit, cursor: Math.max(edit.cursor, kept)};
}

/** The "@" before the cursor and the word after it, while they may still become a mention. */
export function trackedKeyword({text, mentions}: Draft, cursor: number): string | undefined {
  const keyword = /(?:^|\s)(@[^\s@]*)$/.exec(text.slice(0, cursor))?.[1];
  if (!keyword || findMentionKeyInMap(mentions, cursor - keyword.length)) return undefined;
  return keyword;
}

/** Puts a mention and a blank in place of the tracked word, or at the cursor. */
export function mention(draft: Draft, cursor: number, target: MentionTarget): Edit {
  // A bracket would end the markup early.
  const name = target.name.replace(/[[\]]/g, '');
  const start = cursor - (trackedKeyword(draft, cursor)?.length ?? 0);
  const edit = replace(draft, start, cursor, `@${name} `);
  edit.draft.mentions.set([start, start + name.length], {...target, name});
  return edit;
}
