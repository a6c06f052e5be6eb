// Sends a message. It shows at once, dimmed, and waits for the conversation and its first page.
import {useMutation, useQueryClient} from '@tanstack/react-query';
import {useRef, useState} from 'react';
import {useDispatch} from 'react-redux';
import {conversationKey, conversationQuery} from '@/api/chat/queries';
import type {ChatMessage, ChatProduct} from '@/api/chat/records';
import {submitChatMessage} from '@/api/chat/requests';
import {toldReason} from '@/api/envelope';
import {type Id, listOf} from '@/api/records';
import type {ProductRecord} from '@/api/shop/records';
import {showToast} from '@/navigation';
import {Storage} from '@/session/Storage';
import {holdUnsent, keepUnsent} from '@/session/unsent';
import {onSendMessage} from '@/store/conversations';
import {isNullOrEmpty} from '@/utils/validators';
import {lineOf, newestAdded} from './addedMessages';
import type {Draft} from './ChatInput';
import {logChatLead, metaDataOf} from './product';
import type {useChat} from './useChat';
import type {useConversation} from './useConversation';

type Sending = {
  conversation: ReturnType<typeof useConversation>;
  chat: ReturnType<typeof useChat>;
  courseId: Id;
  saleItem?: ProductRecord | null;
};

let lastPendingTime = 0;

function pendingMessage({text, photo}: Draft, metaData?: ChatProduct, conversationId?: number) {
  const {id = 0, name, avatar, type} = Storage.user ?? {};
  const sender = {id, name: name ?? '', image: avatar ?? '', type: type ?? 0};
  // No two messages share an id, whatever the clock does.
  lastPendingTime = Math.max(Date.now(), lastPendingTime + 1);
  return {
    id: -lastPendingTime / 1000,
    sender,
    message: text,
    image: photo?.uri ?? null,
    conversationId,
    createdAt: Date.now() / 1000,
    userSeen: [sender],
    metaData,
    disabled: true,
  } satisfies ChatMessage;
}

export function useSendMessage({conversation, chat, courseId, saleItem}: Sending) {
  const client = useQueryClient();
  const dispatch = useDispatch();
  const product = isNullOrEmpty(saleItem) ? undefined : saleItem;
  /** A product goes with the first message only; a chat without one sends empty fields each time. */
  const [metaData, setMetaData] = useState<ChatProduct | undefined>(() => metaDataOf(product));
  const isLeadLogged = useRef(false);

  const {mutateAsync: submit} = useMutation({
    mutationKey: [...conversationKey(conversation.id ?? 0), 'submit'],
    // The next message waits for this one, so that the other side reads them in their order.
    scope: {id: lineOf(conversation.keyNow())},
    async mutationFn({pendingId, ...message}: Draft & {metaData?: ChatProduct; pendingId: number}) {
      const id = await conversation.ensureId();
      const {pages} = await client.ensureInfiniteQueryData(conversationQuery(id, courseId));
      const known = [newestAdded(conversation.keyNow()), ...listOf(pages[0]).map(({id}) => id)];
      const stored = await submitChatMessage({id, courseId, newestId: Math.max(...known)}, message);
      chat.settle(pendingId, stored);
      return stored;
    },
  });

  async function send(draft: Draft) {
    const pending = pendingMessage(draft, metaData, conversation.id);
    chat.add(pending);
    const release = holdUnsent(conversation.keyNow(), draft);
    if (product && metaData) {
      setMetaData(undefined);
      if (!isLeadLogged.current) logChatLead(product);
      isLeadLogged.current = true;
    }
    try {
      dispatch(onSendMessage(await submit({...draft, metaData, pendingId: pending.id})));
    } catch (error) {
      chat.settle(pending.id);
      // The product comes back with the question that it belongs to.
      if (metaData) setMetaData(metaData);
      keepUnsent(conversation.keyNow(), draft);
      showToast({message: toldReason(error, 'Không gửi được tin nhắn!')});
    } finally {
      release();
    }
  }

  return {send, metaData};
}
