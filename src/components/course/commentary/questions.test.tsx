/*
 * Tests how questions are shortened, asked, counted, removed and opened. The navigation is mocked,
 * so no editor ever appears: the tests take the params of the last openBare call and invoke the
 * editor's callbacks themselves, first onStartUploadCallback and then onSubmitPostCallback. Some
 * tests render the whole section, others run useQuestions or askQuestion alone to control when a
 * list arrives.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {createRef, type ReactNode} from 'react';
import {changePost} from '@/api/posts';
import type {ParamsOf} from '@/navigation';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {host} from '@/platform/navigation';
import {getCourseCommentaryPosts} from '@/store/courses/actions';
import {aPost} from '@/testing/builders';
import {renderScreen, renderScreenHook} from '@/testing/renderScreen';
import {beginningOf} from './beginningOf';
import {PracticePostDetailQnA, type PracticePostDetailQnAHandle} from './PracticePostDetailQnA';
import type {QuestionPost} from './types';
import {askQuestion, useQuestions} from './useQuestions';

jest.mock('@/navigation/routing/open');
// The real list draws nothing without a layout.
jest.mock('@/components/lists/tracked/inPage', () => ({
  // Draws each row at once and ignores the list's other props, such as keyExtractor and the
  // traits.
  PostsInPage: (list: {data: {id: number}[]; renderItem: (row: object) => ReactNode}) =>
    list.data.map((item, index) => <div key={item.id}>{list.renderItem({item, index})}</div>),
}));

// In the third case the mention starts at 195 and its 14 characters end at 209. A cut at 200 would
// split it, so the text stops at 195, and the total length of 209 still makes isCut true.
it.each([
  ['a'.repeat(200), 200, false],
  ['a'.repeat(201), 200, true],
  [`${'a'.repeat(195)}@[Lan]:user(2)`, 195, true],
])('cuts a long text before a mention, not inside it (%#)', (content, length, isCut) => {
  expect(beginningOf(content)).toEqual({text: 'a'.repeat(length), isCut});
});

/**
 * Brings the section to the moment when an upload is running, with one old question shown out of
 * four. The returned params let each test decide how the upload ends.
 */
function startAsking() {
  const section = createRef<PracticePostDetailQnAHandle>();
  const qnaPosts = [aPost({id: 1, content: 'Old question'})];
  renderScreen(
    <PracticePostDetailQnA ref={section} practiceId={5} qnaPosts={qnaPosts} qnaPostsCount={4} />,
  );
  section.current?.pushToCreateCourseQnAPost();
  const editor = jest.mocked(openBare).mock.lastCall?.[1] as ParamsOf<typeof Screens.Post>;
  act(() => editor.onStartUploadCallback?.({desc: 'On its way'} as never));
  expect(screen.getByText('Đang tải lên...')).toBeTruthy();
  return editor;
}

it('swaps the stand-in for the question that was created', () => {
  const editor = startAsking();
  expect(editor).toMatchObject({questionableId: 5, questionableType: 'practice', contentType: 2});
  act(() => editor.onSubmitPostCallback?.(true, aPost({id: 2, content: 'New question'})));
  expect(screen.getAllByText(/question|way/).map(text => text.textContent)).toEqual([
    'New question',
    'Old question',
  ]);
  // Before, 4 in total less 1 shown left 3. The new question raises both numbers, and 5 less 2
  // leaves 3 again.
  expect(screen.getByText('Xem thêm 3 câu hỏi khác')).toBeTruthy();
});

it('tells the list of all questions how the user is enrolled, since only some may ask', () => {
  renderScreen(
    <PracticePostDetailQnA practiceId={5} courseStatus={2} qnaPosts={[]} qnaPostsCount={4} />,
  );
  fireEvent.click(screen.getByText('Xem thêm 4 câu hỏi khác'));
  expect(openBare).toHaveBeenLastCalledWith(
    Screens.CommentaryPostShowcase,
    expect.objectContaining({objectId: 5, courseStatus: 2}),
  );
});

it('still leads to the others once the user has deleted one that was shown', () => {
  const subject = {objectId: 5, objectType: 'practice'} as const;
  const given = {posts: [aPost({id: 1})], numberPost: 2};
  const {result} = renderScreenHook(() => useQuestions(subject, {limit: 3, given}));
  // Removal lowers the total along with the list: 2 - 1 before and 1 - 0 after both give 1. If
  // only the list shrank, the link would promise 2.
  act(() => result.current.remove(1));
  expect(result.current.othersCount).toBe(1);
});

// In the first case the loaded page lacks the new question, so the total grows from 4 to 5 on
// submission. In the second the page already holds it and counts 5, so it must be neither repeated
// nor counted again. Both end with 5 - 2 = 3 others.
it.each([
  ['came', [1], 4],
  ['came with it', [2, 1], 5],
])('keeps a question that was asked before the others %s', async (_when, ids, numberPost) => {
  const subject = {objectId: 5, objectType: 'practice'} as const;
  const {result, dispatched} = renderScreenHook(() => useQuestions(subject, {limit: 3}));
  result.current.ask();
  const editor = jest.mocked(openBare).mock.lastCall?.[1] as ParamsOf<typeof Screens.Post>;
  act(() => editor.onStartUploadCallback?.({desc: 'On its way'} as never));
  // The read stays pending until the test calls its callbackSuccess, which is what lets the
  // question be asked before the list arrives.
  const read = dispatched.find(getCourseCommentaryPosts.request.match);
  const posts = ids.map(id => aPost({id}));
  await act(async () => read?.payload.callbackSuccess?.({posts, numberPost}));
  act(() => editor.onSubmitPostCallback?.(true, aPost({id: 2})));
  expect(result.current.posts.map(({id}) => id)).toEqual([2, 1]);
  expect(result.current.othersCount).toBe(3);
});

it('leaves a question alone that came with a list read anew, without its stand-in', () => {
  let posts = [aPost({id: 2}), aPost({id: 1})] as QuestionPost[];
  askQuestion({objectId: 5, objectType: 'practice'}, edit => {
    posts = edit(posts);
  });
  const editor = jest.mocked(openBare).mock.lastCall?.[1] as ParamsOf<typeof Screens.Post>;
  editor.onSubmitPostCallback?.(true, aPost({id: 2}));
  expect(posts.map(({id}) => id)).toEqual([2, 1]);
});

it("opens a question's photo at its largest, since a test result has to be read", () => {
  const showModal = jest.spyOn(host, 'showModal').mockResolvedValue('');
  const images = [{url: 'https://a.vn/small.png', full_url: 'https://a.vn/full.png'}];
  renderScreen(
    <PracticePostDetailQnA practiceId={5} qnaPosts={[aPost({images})]} qnaPostsCount={1} />,
  );
  fireEvent.click(screen.getByRole('button', {name: 'Xem ảnh'}));
  // The modal's props sit on a child of what showModal receives, hence the nested matchers. They
  // check the viewer's url only, not that of the thumbnail.
  const props = expect.objectContaining({images: [{url: 'https://a.vn/full.png'}]});
  const children = [expect.objectContaining({props})];
  expect(showModal).toHaveBeenCalledWith(expect.objectContaining({children}));
});

it('removes the stand-in of an upload that failed', () => {
  const editor = startAsking();
  act(() => editor.onSubmitPostCallback?.(false));
  expect(screen.queryByText('Đang tải lên...')).toBeNull();
  expect(screen.getByText('Xem thêm 3 câu hỏi khác')).toBeTruthy();
});

it('counts an answer that was written on the screen of the answers', async () => {
  const comments = [{id: 9, user: {id: 3, name: 'Lan'}}];
  const question = aPost({user: {id: 2}, content: 'Why?', numberComment: 1, comments});
  const {queryClient} = renderScreen(
    <PracticePostDetailQnA practiceId={5} qnaPosts={[question]} qnaPostsCount={1} />,
  );
  // The question given as a prop still says 1. The row has to pick up the changed value and pass
  // it on when pressed, and findByText waits for that update to be drawn.
  changePost(queryClient, question, () => ({numberComment: 2}));
  fireEvent.click(await screen.findByText(/2 câu trả lời/));
  expect(openBare).toHaveBeenLastCalledWith(Screens.CommentShowcase, {
    post: expect.objectContaining({id: question.id, numberComment: 2}),
  });
});
