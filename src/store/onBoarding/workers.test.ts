/*
 * Runs the onboarding workers in a real store with `request` mocked: a test sets the service's
 * answer, dispatches, and then looks at the address asked for, the callback or the state. Store
 * and callback are shared by the tests. The mocks are reset before each one, which also empties
 * the call lists that `ask` and the expectations read from the start.
 */
import {request} from '@/api/request';
import {initializeStore} from '..';
import {getLinkLandingPage, type LandingLinkRequest, logOnBoardingSuccessStatus} from '.';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/request', () => ({request: jest.fn()}));
const answer = jest.mocked(request<unknown>);

/**
 * The timer fires only after the waiting promise callbacks have run, so by then the workers are
 * through with the mocked answer.
 */
const settle = () => new Promise(resolve => setTimeout(resolve));
const {dispatch, getState} = initializeStore();
const callback = jest.fn();

async function ask(question: Partial<LandingLinkRequest>) {
  dispatch(getLinkLandingPage.request({...question, callback}));
  await settle();
  const [address, , , options] = answer.mock.calls[0] ?? [];
  return {path: String(address).split('/api/')[1], limit: options?.timeout};
}

beforeEach(() => jest.resetAllMocks());

it.each([
  [
    {productLine: 'loseWeight', productType: 'x', note: ''},
    'apps/url?package=vemalo20&productLine=loseWeight',
  ],
  [
    {productLine: 'momAndBabyCare', skip: true},
    'apps/url?package=vemalo20&productLine=momAndBabyCare&skip=true',
  ],
  [{productType: 'x', note: 'n'}, 'onboarding/landingPage?package=vemalo20&productType=x&note=n'],
  [{}, 'onboarding/landingPage?package=vemalo20'],
] as const)('asks for the landing page of %j', async (question, path) => {
  answer.mockResolvedValue({status: 1, data: {url: 'a'}});
  expect(await ask(question)).toEqual({path, limit: 3000});
  expect(callback.mock.calls).toEqual([[{url: 'a'}]]);
});

it.each([
  ['a refusal', () => answer.mockResolvedValue({status: 0, data: {url: 'a'}})],
  ['an acceptance without a page', () => answer.mockResolvedValue({status: 1})],
  ['a failure', () => answer.mockRejectedValue('timeout')],
])('calls back once, without a page, after %s', async (_case, prepare) => {
  prepare();
  await ask({productLine: 'loseWeight'});
  expect(callback.mock.calls).toEqual([[null]]);
});

it('counts the onboarding as done, also when the service could not be told', async () => {
  answer.mockRejectedValue('offline');
  dispatch(logOnBoardingSuccessStatus());
  await settle();
  expect(getState().onBoarding.status).toBe('success');
  // The second dispatch shows that the worker still listens after a rejected call: two requests
  // have gone out.
  dispatch(logOnBoardingSuccessStatus());
  await settle();
  expect(answer).toHaveBeenCalledTimes(2);
});
