/*
 * Checks how a sent post is recognized in the user's own list when the POST fails, and how
 * findPost looks up one handed in earlier. `request` is mocked and plays the service for both the
 * POST and the reads of the list, so the matching itself runs for real. The clock is fake, and the
 * tests that send step it forward so that any waiting takes no real time.
 */
import {userLeft} from '@/session/owner';
import {anAnswer, aPost, deferred} from '@/testing/builders';
import type {PostRecord} from '../posts/records';
import {request} from '../request';
import {findPost, sendPost} from './requests';

jest.mock('../request');

beforeEach(() => {
  jest.useFakeTimers();
  // ownPosts is made once for the module and the tests use the same ids again, so a post matched
  // in one test must not count as taken in the next.
  userLeft();
});
afterEach(() => jest.useRealTimers());

it("takes no other post on its way for the one whose answer didn't come", async () => {
  const stored = [aPost({id: 1})];
  const silent = deferred<never>();
  jest.mocked(request).mockImplementation(async (_address, method, body) => {
    // A copy, because the unshift below would otherwise add post 2 to lists that were already
    // handed out.
    if (method !== 'POST') return anAnswer([...stored]);
    if ((body as {desc: string}).desc === 'một') return silent.promise;
    stored.unshift(aPost({id: 2}));
    return anAnswer(stored[0]);
  });
  const outcome = sendPost({desc: 'một'}).catch(() => 'failed');
  // Lets pending promises run, so that the first send is under way before the second one starts.
  await jest.advanceTimersByTimeAsync(0);
  expect(await sendPost({desc: 'hai'})).toEqual(anAnswer(aPost({id: 2})));
  silent.reject('Bad Gateway');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await outcome).toBe('failed');
});

const images = [{width: 3, height: 2, name: 'a.jpg', image: 'a.jpg', tags: []}];
/**
 * Both this text and its escaped form below come down to "Mẹbé3Lanuser5khoẻ" in wordsOf, which
 * drops spaces, signs, line breaks and the emoji.
 */
const text = {title: 'none', desc: ' Mẹ & bé <3\n\n@[Lan]:user(5) "khoẻ" 🍼 '};
const question = {desc: 'Còn hàng không ạ?', products: [5]};
const inLesson = {desc: 'Em chưa hiểu ạ', questionableId: '7', questionableType: 'lesson'};

// Each row holds what the service does, the post sent, the fields of the record that turns up, and
// whether that record counts as the post. Photos are compared by number alone, and the id '7'
// agrees with 7 because both are compared as strings.
it.each<[string, object, Partial<PostRecord>, boolean]>([
  ['trims it', text, {content: text.desc.trim()}, true],
  [
    'escapes it',
    text,
    {content: 'Mẹ &amp; bé &lt;3<br />\r\n<br />\r\n@[Lan]:user(5) &quot;khoẻ&quot; ?'},
    true,
  ],
  ['has its letters in parts', text, {content: text.desc.normalize('NFD')}, true],
  ['has another text', text, {content: 'Mẹ & bé'}, false],
  ['has its photo', {...text, images}, {content: text.desc, images: [{url: 'a.jpg'}]}, true],
  ['has no photo', {...text, images}, {content: text.desc, images: null}, false],
  ['has a photo that she did not send', text, {content: text.desc, images: [{}]}, false],
  ['is at work on its film', {...text, videos: [{}]}, {content: text.desc, videos: []}, true],
  ['has its title', {title: 'Ảnh của con'}, {title: 'Ảnh của con', content: ''}, true],
  ['has another title', {title: 'Ảnh của con'}, {title: 'none', content: ''}, false],
  ['names no product', question, {content: question.desc, products: []}, true],
  [
    'names its lesson, and the product of that',
    inLesson,
    {content: inLesson.desc, ...inLesson, questionableId: 7, products: [{id: 6}]},
    true,
  ],
  ['names another lesson', inLesson, {content: inLesson.desc, questionableId: 8}, false],
  [
    'names a practice',
    inLesson,
    {content: inLesson.desc, questionableId: 7, questionableType: 'practice'},
    false,
  ],
])('looks for a post without an answer, when the service %s', async (_, post, record, isIt) => {
  // The first read finds no post and the next one finds the record, so it is new since the sending
  // began.
  const lists = [[], [aPost({id: 2, ...record})]];
  jest
    .mocked(request)
    .mockImplementation(async (_address, method) =>
      method === 'POST' ? Promise.reject('Bad Gateway') : anAnswer(lists.shift() ?? []),
    );
  const outcome = sendPost(post).then(
    () => true,
    () => false,
  );
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await outcome).toBe(isIt);
});

it('finds a post that was handed in earlier, and each one once', async () => {
  const photos = [{url: 'a.jpg'}, {url: 'b.jpg'}];
  const list = [
    aPost({id: 3, content: 'Bé', createdAt: 1005, images: photos}),
    aPost({id: 2, content: 'Bé', createdAt: 1004}),
    aPost({id: 1, content: 'Chào', createdAt: 900}),
  ];
  jest.mocked(request).mockResolvedValue(anAnswer(list));
  const idOf = async (desc: string, count: number) =>
    (await findPost({title: 'none', desc}, count, 1000))?.id;
  // Handed in at 1000 with 10 seconds of leeway, a post must date from 990 or later, which rules
  // out the one of 900. Post 3 is used up by the first search; post 2 then fails the search for
  // one photo but meets that for none.
  expect(await idOf('Bé', 1)).toBe(3);
  expect(await idOf('Bé', 1)).toBeUndefined();
  expect(await idOf('Bé', 0)).toBe(2);
  expect(await idOf('Chào', 0)).toBeUndefined();
  // A failed read gives null, while undefined means that the list was read and holds no match.
  jest.mocked(request).mockRejectedValue(new Error('Network Error'));
  expect(await findPost({desc: 'Bé'}, 0, 1000)).toBeNull();
});

it('takes no question about one product for that about another', async () => {
  const arrived = aPost({id: 2, content: question.desc, createdAt: 1005, products: [{id: 6}]});
  jest.mocked(request).mockResolvedValue(anAnswer([arrived]));
  expect(await findPost(question, 0, 1000)).toBeUndefined();
  // The search that turned the record down hasn't used it up, so this one can still take it.
  expect(await findPost({...question, products: [6]}, 0, 1000)).toEqual(arrived);
});
