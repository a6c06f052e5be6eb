import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import type {ChatMessage} from '@/api/chat/records';
import {
  createConversation,
  fetchConversation,
  fetchConversationInfo,
  submitChatMessage,
} from '@/api/chat/requests';
import {host} from '@/navigation/fakeHost';
import {signInEnded} from '@/session/endedSignIn';
import {Storage} from '@/session/Storage';
import {Services} from '@/session/services';
import {anAnswer, deferred} from '@/testing/builders';
import {closeApp} from '@/testing/closeApp';
import {renderScreen} from '@/testing/renderScreen';
import {Chat} from './Chat';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/chat/requests');

const said = (id: number, message: unknown) =>
  ({id, message, sender: {id: 2}, createdAt: id}) as ChatMessage;

const field = () => screen.getByRole('textbox', {name: 'Tin nhắn'});
function write(text: string) {
  fireEvent.change(field(), {target: {value: text}});
  fireEvent.click(screen.getByRole('button', {name: 'Gửi tin nhắn'}));
}

it('revives a dead socket, and then shows what came meanwhile', async () => {
  const revive = jest.fn();
  let tellReconnected = () => {};
  Services.Socket = {
    revive,
    onReconnected(listener) {
      tellReconnected = listener;
      return () => {};
    },
  };
  jest.mocked(fetchConversationInfo).mockResolvedValue(anAnswer({id: 55}));
  jest.mocked(fetchConversation).mockResolvedValueOnce([said(1, 'Trước hầm')]);
  renderScreen(<Chat componentId="chat" conversationId={55} receivers={[]} />);
  await screen.findByText('Trước hầm');
  expect(revive).toHaveBeenCalled();

  jest.mocked(fetchConversation).mockResolvedValueOnce([said(2, 38.5), said(1, 'Trước hầm')]);
  act(() => tellReconnected());
  // A number has come where a text belongs.
  await screen.findByText('38.5');
});

it.each([
  ['a known conversation', {conversationId: 55, receivers: []}],
  ['one whose id comes in between', {receivers: [{id: 3}]}],
])('sends messages in their order, also when the first one is slow, to %s', async (_name, to) => {
  const found = deferred<ReturnType<typeof anAnswer<{id: number}>>>();
  jest.mocked(createConversation).mockReturnValue(found.promise);
  jest.mocked(submitChatMessage).mockClear();
  jest.mocked(fetchConversationInfo).mockResolvedValue(anAnswer({id: 55}));
  jest.mocked(fetchConversation).mockResolvedValue([]);
  let store = (_message: ChatMessage) => {};
  jest.mocked(submitChatMessage).mockImplementation(
    () =>
      new Promise(resolve => {
        store = resolve;
      }),
  );
  renderScreen(<Chat componentId="chat" {...to} />);
  const sent = () => jest.mocked(submitChatMessage).mock.calls.map(([, {text}]) => text);
  write('Chào chị');
  await act(async () => found.resolve(anAnswer({id: 56})));
  await waitFor(() => expect(sent()).toEqual(['Chào chị']));
  write('Em hỏi chút ạ');
  await screen.findByText('Em hỏi chút ạ');
  expect(sent()).toEqual(['Chào chị']);
  await act(async () => store(said(3, 'Chào chị')));
  await waitFor(() => expect(sent()).toEqual(['Chào chị', 'Em hỏi chút ạ']));
});

it('gives back at the next start what was waiting in line when its conversation got its id', async () => {
  const found = deferred<ReturnType<typeof anAnswer<{id: number}>>>();
  jest.mocked(createConversation).mockReturnValue(found.promise);
  jest.mocked(fetchConversation).mockResolvedValue([]);
  jest.mocked(submitChatMessage).mockReturnValue(new Promise(() => {}));
  const first = renderScreen(<Chat componentId="chat" receivers={[{id: 4}]} />);
  write('Chào chị');
  write('Em hỏi chút ạ');
  await act(async () => found.resolve(anAnswer({id: 57})));
  closeApp();
  first.unmount();

  renderScreen(<Chat componentId="chat" conversationId={57} receivers={[]} />);
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  for (const text of ['Chào chị', 'Em hỏi chút ạ', '']) {
    expect(field()).toHaveProperty('value', text);
    fireEvent.change(field(), {target: {value: ''}});
  }
});

it('says when the conversation could not be found, and tries again', async () => {
  jest.mocked(createConversation).mockRejectedValueOnce(new Error('Network Error'));
  jest.mocked(createConversation).mockResolvedValue(anAnswer({id: 55}));
  jest.mocked(fetchConversation).mockResolvedValue([said(1, 'Chào em')]);
  renderScreen(<Chat componentId="chat" receivers={[{id: 2}]} />);
  fireEvent.click(await screen.findByRole('button', {name: 'Thử lại'}));
  await screen.findByText('Chào em');
});

it('leads someone whose sign-in has ended to the next one, and leaves her text in the field', () => {
  jest.mocked(fetchConversation).mockResolvedValue([]);
  Storage.accessToken = 'ended';
  signInEnded('ended');
  host.isOpen.mockReturnValueOnce(false);
  renderScreen(<Chat componentId="chat" conversationId={55} receivers={[]} />);
  write('Chào chị');
  expect(host.showModal).toHaveBeenCalledTimes(1);
  expect(field()).toHaveProperty('value', 'Chào chị');
});
