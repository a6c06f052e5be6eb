/*
 * Checks which source openPractice uses when the record and the notification disagree or one of
 * them is silent. Each case merges a partial record into a base one, opens it with the announced
 * values, and compares the screen that the fake host was asked to push.
 */
import {pushed} from '@/navigation/fakeHost';
import {openPractice} from './openPractice';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

/**
 * Two different addresses, so that the pushed one shows where it came from.
 */
const [OWN, OTHER] = ['https://a.vn/own', 'https://a.vn/other'];
const article = {type: 25, url: OTHER};
const exercise = {type: 6, exerciseId: 3, exerciseType: 2};
/**
 * Holds unusable values, NaN and an empty address, which must not stop the screen from opening.
 */
const game = {type: 4, exerciseId: Number.NaN, url: ''};

// Each case expects exactly one pushed screen, so what earlier cases recorded has to go.
beforeEach(() => jest.clearAllMocks());

it.each<[string, Parameters<typeof openPractice>[0], object, string, object]>([
  [
    'the page that only the notification names',
    {type: 25, url: null},
    article,
    'practice_article_audio',
    {uri: OTHER},
  ],
  [
    'the exercise that only the notification names',
    {type: 6, content: {}},
    exercise,
    'multiple_resource_layout',
    {exerciseId: 3, exerciseType: 2},
  ],
  ['the kind that only the notification names', {}, game, 'practice_sudoku', {}],
  ['its own page', {type: 25, url: OWN}, article, 'practice_article_audio', {uri: OWN}],
  [
    'its own exercise',
    {type: 6, content: {exerciseId: 5, type: 1}},
    exercise,
    'multiple_resource_layout',
    {exerciseId: 5, exerciseType: 1},
  ],
])('opens a practice with %s', (_what, record, announced, name, props) => {
  // There is no course status here, so `trial: 1` alone keeps isPremiumLocked false.
  openPractice({id: 7, trial: 1, ...record}, {courseId: 31, announced});
  const enrolment = {practiceId: 7, courseId: 31, isCompleted: false, isPremiumLocked: false};
  expect(pushed()).toMatchObject([{name, props: {...enrolment, ...props}}]);
  expect(pushed()[0]?.props).not.toHaveProperty('announced');
});
