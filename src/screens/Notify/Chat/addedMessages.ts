// What was sent or received in each conversation since its pages were read. A message on its way
// outlives its screen, so that the chat still shows it when it is opened again.
import {useSyncExternalStore} from 'react';
import type {ChatMessage} from '@/api/chat/records';
import type {Id} from '@/api/records';
import {onUserLeft} from '@/session/owner';
import {moveUnsent} from '@/session/unsent';

const NONE: ChatMessage[] = [];

const lists = new Map<string, ChatMessage[]>();
/** The conversations that were opened by their people, who are all that such a chat knows at first. */
const found = new Map<string, string>();
const listeners = new Set<() => void>();

onUserLeft(() => {
  lists.clear();
  found.clear();
});

const keyOfConversation = (id: Id) => `chat ${id}`;

/** Names what is kept for a conversation. Without an id, the answer changes once it has one. */
export function chatKey(id: Id | undefined, people: Id[]): string {
  const ofPeople = `chat with ${people}`;
  return id ? keyOfConversation(id) : (found.get(ofPeople) ?? ofPeople);
}

/** Names the line in which messages go out. It is still the same once the conversation has an id. */
export const lineOf = (chat: string): string =>
  [...found].find(([, name]) => name === chat)?.[0] ?? chat;

export const newestAdded = (chat: string): number =>
  Math.max(0, ...(lists.get(chat) ?? NONE).map(({id}) => id));

export function changeAdded(chat: string, edit: (messages: ChatMessage[]) => ChatMessage[]) {
  lists.set(chat, edit(lists.get(chat) ?? NONE));
  for (const listener of listeners) listener();
}

export function nameConversation(people: Id[], id: Id) {
  const before = chatKey(undefined, people);
  const written = lists.get(before) ?? NONE;
  const now = keyOfConversation(id);
  if (now === before) return;
  lists.delete(before);
  found.set(before, now);
  moveUnsent(before, now);
  changeAdded(now, messages => [...written, ...messages]);
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useAdded = (keyNow: () => string) =>
  useSyncExternalStore(subscribe, () => lists.get(keyNow()) ?? NONE);
