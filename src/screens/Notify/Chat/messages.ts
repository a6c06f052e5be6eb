// How the messages of a conversation line up: what was added since it opened, and its runs.
import type {ChatMessage} from '@/api/chat/records';
import {listOf} from '@/api/records';

/** `groupIndex` is the place in a run of `groupCount` messages; 0 is the newest. */
export type GroupedMessage = ChatMessage & {groupIndex: number; groupCount: number};

/** In seconds. */
const LONGEST_PAUSE = 60;

/**
 * Puts messages that were sent or received before the first page. Once the page holds one of them, it
 * was read after that one and all with lower ids were stored.
 */
export function withAdded(page: ChatMessage[], added: ChatMessage[]): ChatMessage[] {
  const held = new Set(page.map(message => message?.id));
  const newestHeld = Math.max(0, ...added.map(({id}) => id).filter(id => held.has(id)));
  return [...added.filter(({id, disabled}) => disabled || id > newestHeld), ...page];
}

const continues = (newer: ChatMessage, older: ChatMessage) =>
  newer.sender?.id === older.sender?.id &&
  (newer.createdAt ?? 0) - (older.createdAt ?? 0) < LONGEST_PAUSE;

function inRuns(page: ChatMessage[]): GroupedMessage[] {
  const runs: ChatMessage[][] = [];
  for (const message of page) {
    const run = runs.at(-1);
    const newer = run?.at(-1);
    if (run && newer && continues(newer, message)) run.push(message);
    else runs.push([message]);
  }
  return runs.flatMap(run =>
    run.map((message, groupIndex) => ({...message, groupIndex, groupCount: run.length})),
  );
}

/** Every new message moves the pages on by one, so a later page may repeat some. */
export function groupPages(pages: ChatMessage[][]): GroupedMessage[][] {
  const seen = new Set<number>();
  const isNew = (message: ChatMessage) =>
    message?.id && !seen.has(message.id) && seen.add(message.id);
  return pages.map(page => inRuns(listOf(page).filter(isNew)));
}
