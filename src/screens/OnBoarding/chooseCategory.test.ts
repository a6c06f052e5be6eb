/*
 * Taps a category with a real store, a fake navigation host and a mocked request, then looks at
 * where the user ends up: on a pushed page or on a tab. The table goes through the version, the
 * type and the review state; the tests after it take the failing service, the user who has moved
 * on, and category 99.
 */
import {request} from '@/api/request';
import type {OnBoardingCategory} from '@/config/remoteConfigDefaults';
import {host, pushed} from '@/navigation/fakeHost';
import {logEvent} from '@/platform/analytics';
import {AsyncStore} from '@/platform/keyValueStore';
import type {TabsLayout} from '@/platform/navigation/types';
import {initializeStore} from '@/store';
import {chooseCategory} from './chooseCategory';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/request', () => ({request: jest.fn()}));
jest.mock('@/platform/analytics', () => ({logEvent: jest.fn(async () => {})}));
const answer = jest.mocked(request<unknown>);

/**
 * Both the link and the URL are filled in, so a test can tell which of them was taken: the link
 * wins.
 */
const pregnancy: OnBoardingCategory = {
  id: 7,
  name: 'THAI KỲ',
  desc: '',
  image: '',
  banner: '',
  type: 'pregnancy',
  urlLandingPage: 'page',
  linkLandingPage: 'link',
  courseId: 31,
};
/**
 * Has no link, so its own page must fall back on urlLandingPage.
 */
const weightLoss = {...pregnancy, id: 8, type: 'weightLoss', linkLandingPage: undefined};
const suggestions = {...pregnancy, id: 99};
const ownPage = {uri: 'link', courseId: 31, courseType: undefined};

/**
 * chooseCategory returns nothing to wait for, so a short real delay lets its promises run out.
 */
const settle = () => new Promise(resolve => setTimeout(resolve, 10));

/** The page that was opened, or the number of the tab that the onboarding ended on. */
function outcome() {
  // A pushed page counts before a new root. With neither, the result is undefined, which means
  // that nothing has moved.
  const [page] = pushed();
  const [root] = (host.setRoot.mock.calls as unknown as [TabsLayout][]).at(-1) ?? [];
  return page ? [page.name, page.props] : root?.options?.bottomTabs?.currentTabIndex;
}

async function choose(category: OnBoardingCategory, {version = 1, isUnderReview = false} = {}) {
  const {dispatch, getState} = initializeStore();
  chooseCategory(category, {componentId: 'root', dispatch, version, isUnderReview});
  await settle();
  return getState().onBoarding;
}

beforeEach(() => {
  jest.clearAllMocks();
  // clearAllMocks forgets the calls but keeps the implementations, so this also undoes the
  // rejection that another test has set.
  answer.mockResolvedValue({status: 1, data: {url: 'a', courseId: 46, landingPageUrl: 'b'}});
});

const STATUS = 'onboarding_select_status_v1';
const LANDING = 'onboarding_landing_page';

it.each([
  ['asks about the pregnancy', pregnancy, {}, [STATUS, {focus: 1}]],
  ['asks about the child', {...pregnancy, type: 'infancy'}, {}, [STATUS, {focus: 2}]],
  ['asks openly', {...pregnancy, type: 'other'}, {version: 0}, [STATUS, {focus: undefined}]],
  ['opens its own page in version 4', pregnancy, {version: 4}, [LANDING, ownPage]],
  ['… weight loss too', weightLoss, {version: 4}, [LANDING, {...ownPage, uri: 'page'}]],
  ['ends on the study tab in version 5', pregnancy, {version: 5}, 2],
  ['ends at home under review', pregnancy, {version: 4, isUnderReview: true}, 0],
  ['opens the page of the service', weightLoss, {}, [LANDING, {uri: 'a', courseId: 46}]],
])('%s', async (_case, category, situation, expected) => {
  const {selectedCategory} = await choose(category, situation);
  expect(outcome()).toEqual(expected);
  expect(selectedCategory).toEqual(category);
  // The request to follow the category goes out before any other, so it is the first call in each
  // case. The slice drops its URL.
  expect(answer.mock.calls[0]?.slice(1)).toEqual([
    'POST',
    {ids: [category.id], type: category.type},
  ]);
});

// Both requests fail here, the one to follow and the one for the link, and the onboarding still
// ends with success.
it('ends at home when the service has no page for weight loss', async () => {
  answer.mockRejectedValue('offline');
  const {status} = await choose(weightLoss);
  expect(outcome()).toBe(0);
  expect(status).toBe('success');
  expect(logEvent).toHaveBeenLastCalledWith('onboarding_success', {version: '1'});
});

it('leaves her where an earlier answer has led her', async () => {
  host.whenFree.mockResolvedValueOnce(false);
  await choose(weightLoss);
  // Neither a page nor a new root, although the service did offer a page.
  expect(outcome()).toBeUndefined();
});

it.each([
  ['opens its page', suggestions, [LANDING, ownPage]],
  ['ends at home without one', {...suggestions, urlLandingPage: ''}, 0],
])('category 99 is kept for the suggestions, and %s', async (_case, category, expected) => {
  const {selectedCategory} = await choose(category);
  expect(outcome()).toEqual(expected);
  expect(selectedCategory).toBeNull();
  expect(logEvent).not.toHaveBeenCalled();
  expect(JSON.parse((await AsyncStore.getItem('onBoardingCate')) ?? '')).toEqual(
    JSON.parse(JSON.stringify(category)),
  );
});
