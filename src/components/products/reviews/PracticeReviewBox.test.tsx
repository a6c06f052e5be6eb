import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {request} from '@/api/request';
import {fetchRemoteValue} from '@/config/remoteConfig';
import {AsyncStore} from '@/platform/keyValueStore';
import {requestStoreReview} from '@/platform/storeReview';
import {anAnswer, deferred} from '@/testing/builders';
import {renderScreen} from '@/testing/renderScreen';
import {PracticeReviewBox} from './PracticeReviewBox';

jest.mock('@/api/request', () => ({request: jest.fn()}));
jest.mock('@/config/remoteConfig', () => ({fetchRemoteValue: jest.fn()}));
jest.mock('@/platform/storeReview', () => ({requestStoreReview: jest.fn(async () => {})}));

const CRITERIA = [{id: 2, option: [{title: 'Dễ hiểu', option: [{value: 'Có'}, {value: 'Không'}]}]}];
const onSuccess = jest.fn();
let posting: ReturnType<typeof deferred<unknown>>;

const box = (practiceId: number) => (
  <PracticeReviewBox practiceId={practiceId} isShowBoxReview onCreateReviewSuccess={onSuccess} />
);
const tap = (role: string, name: string) =>
  act(async () => fireEvent.click(screen.getByRole(role, {name})));
const posted = () => jest.mocked(request).mock.calls.find(([, method]) => method === 'POST')?.[2];

async function open({withPrompt}: {withPrompt: boolean}) {
  jest
    .mocked(fetchRemoteValue)
    .mockResolvedValue({enableOnAndroid: !withPrompt, enableOnIOS: withPrompt});
  const view = renderScreen(box(5));
  await act(async () => {});
  return view;
}

async function writeAndSend() {
  await tap('radio', '4 sao');
  await screen.findByRole('radio', {name: 'Không'});
  await tap('radio', 'Không');
  fireEvent.change(screen.getByRole('textbox'), {target: {value: 'Bài hay'}});
  await tap('button', 'Gửi đánh giá');
}

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStore.removeItem('in_App_Review');
  posting = deferred<unknown>();
  (request as jest.Mock).mockImplementation(async (_address, method) =>
    method === 'POST' ? posting.promise : anAnswer(CRITERIA),
  );
});

it("gives the first tap to the store's prompt, and rates with the second", async () => {
  await open({withPrompt: true});
  await tap('radio', '4 sao');
  expect(screen.queryByRole('textbox')).toBeNull();
  expect(await AsyncStore.getItem('in_App_Review')).toBeTruthy();

  await writeAndSend();
  expect(requestStoreReview).toHaveBeenCalledTimes(1);
  expect(Object.entries(posted() as object)).toEqual([
    ['star', 4],
    ['title', 'Đánh giá bài học'],
    ['desc', 'Bài hay'],
    ['objectType', 'practice'],
    ['objectValue', 5],
    ['images', []],
    ['selectedCriteriaOptions', [{id: 2, selectedOption: [1]}]],
  ]);
  posting.resolve(anAnswer(null));
  await screen.findByText('Đã đánh giá');
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

it('leaves the next practice unrated when the review of the last one arrives', async () => {
  const {rerender} = await open({withPrompt: false});
  await writeAndSend();
  await waitFor(() => expect(posted()).toBeDefined());
  rerender(box(6));
  await act(async () => posting.resolve(anAnswer(null)));
  await tap('radio', '5 sao');
  expect(screen.getByText('Gửi đánh giá')).toBeTruthy();
  expect(onSuccess).not.toHaveBeenCalled();
  expect(requestStoreReview).not.toHaveBeenCalled();
});
