import {useEffect, useRef, useState} from 'react';
import {createConversation, fetchConversationInfo} from '@/api/chat/requests';
import {accepted} from '@/api/envelope';
import {listOf} from '@/api/records';
import type {ChatScreenParams} from '@/navigation/params/chat';
import {chatKey, nameConversation} from './addedMessages';

/** The id and the name of a conversation, which is created when its opener knows only the people. */
export function useConversation({conversationId, receivers}: ChatScreenParams) {
  const [id, setId] = useState(Number(conversationId) || undefined);
  const [name, setName] = useState('');
  const [hasFailed, setHasFailed] = useState(false);
  const creation = useRef<Promise<number>>(undefined);
  const people = listOf(receivers).map(({id}) => id);

  async function create() {
    const created = accepted(await createConversation(people));
    if (!created?.id) throw new Error('There is no conversation');
    nameConversation(people, created.id);
    setId(created.id);
    setName(created.name ?? '');
    return created.id;
  }

  /** After a failure, the next call tries again. */
  async function ensureId() {
    if (id) return id;
    setHasFailed(false);
    creation.current ??= create().catch(error => {
      creation.current = undefined;
      setHasFailed(true);
      throw error;
    });
    return creation.current;
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen has one conversation
  useEffect(() => {
    const opening = id
      ? fetchConversationInfo(id).then(answer => setName(accepted(answer)?.name ?? ''))
      : listOf(receivers).length > 0 && ensureId();
    Promise.resolve(opening).catch(() => {});
  }, []);

  return {
    id,
    name,
    ensureId,
    /** It could not be found, so nobody knows whether it has messages. */
    hasFailed,
    retry: () => void ensureId().catch(() => {}),
    /** Names what is kept of this conversation: its new messages and its unsent ones. */
    keyNow: () => chatKey(id, people),
  };
}
