// A post on its own screen: opened from a notification, long reads, what is no longer there.
import assert from 'node:assert/strict';
import {test} from 'node:test';
import type {Page} from 'playwright-core';
import {collectEvents} from './events';
import {startApplication} from './harness';
import {newUser} from './newUser';

const app = startApplication();

/** A photo and more than one page of comments. */
const BIRTH_STORY = 3009;
const GUIDE = 3101;
/** Links two pages of the service. */
const RECOMMENDATIONS = 3202;

async function openPost(props: Record<string, unknown>, prepare?: (page: Page) => unknown) {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({path: '/pictures/square/teddy-bear.webp', stored});
  await prepare?.(page);
  const query = new URLSearchParams({screen: 'post_details', props: JSON.stringify(props)});
  await page.goto(`${app.origin}/?${query}`);
  return page;
}

const orderOf = (page: Page) => page.getByRole('button', {name: /^Thứ tự bình luận/});

/** How far the comments begin below the upper edge of the list. */
const commentsTop = (page: Page) =>
  orderOf(page).evaluate(order => {
    let list = order.parentElement;
    while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
    return Math.round(order.getBoundingClientRect().top - (list?.getBoundingClientRect().top ?? 0));
  });

/** Waits until the list has been scrolled down as far as it goes. */
const isAtEnd = async (page: Page) =>
  page.waitForFunction(
    order => {
      let list = order?.parentElement;
      while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY))
        list = list.parentElement;
      return list && list.scrollHeight - list.clientHeight - list.scrollTop < 2;
    },
    await orderOf(page).elementHandle(),
  );

test('a notification opens the post at its comments, once, with the comment first', async () => {
  const called = BIRTH_STORY * 100 + 3;
  const pages: (string | null)[][] = [];
  let events = {} as ReturnType<typeof collectEvents>;
  const page = await openPost({postId: String(BIRTH_STORY), priorityCommentId: called}, opened => {
    events = collectEvents(opened);
    opened.on('request', request => {
      const {pathname, searchParams} = new URL(request.url());
      if (!pathname.endsWith(`/v1/posts/${BIRTH_STORY}/comments`)) return;
      if (searchParams.get('sortBy') !== 'highlight') return;
      pages.push([searchParams.get('offset'), searchParams.get('commentId')]);
    });
  });
  await orderOf(page).waitFor();
  const more = page.getByRole('button', {name: 'Xem thêm bình luận'});
  await more.waitFor();
  assert.equal(await commentsTop(page), 16);

  const nextPage = page.waitForResponse(/comments\?offset=10.*highlight/);
  await more.click();
  await nextPage;
  assert.deepEqual(pages, [
    ['0', String(called)],
    ['10', null],
  ]);

  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, -4000);
  const like = page.getByRole('button', {name: 'Thích', exact: true}).first();
  const liked = page.waitForResponse(/\/like/);
  await like.click();
  await liked;
  assert.ok((await commentsTop(page)) > 100);

  const {post_id, is_ad, author_id, post_position} = await events.next('post_view');
  assert.deepEqual([post_id, is_ad, post_position], [String(BIRTH_STORY), 'false', 'null']);
  assert.notEqual(author_id, 'undefined');
});

test('a post that is gone says so, and leads back', async () => {
  const page = await openPost({postId: 999999});
  await page.getByText('Không tìm thấy nội dung bài viết').waitFor();
  await page.getByText('Bài viết không tồn tại hoặc đã bị xoá!').waitFor();
  await page.getByRole('button', {name: 'Quay lại'}).click();
  await page.getByText('Không tìm thấy nội dung bài viết').waitFor({state: 'hidden'});
});

test('a long read starts with its headings, and stands above its topics', async () => {
  const page = await openPost({postId: GUIDE});
  const rows = page.getByRole('listitem');
  await rows.first().waitFor();
  const numbers = async () =>
    (await rows.allInnerTexts()).map(text => /^\d\./.exec(text)?.[0] ?? '');
  assert.deepEqual(await numbers(), ['1.', '', '2.', '3.', '4.']);
  const more = page.getByRole('button', {name: 'Xem thêm', exact: true});
  await more.click();
  assert.deepEqual(await numbers(), ['1.', '', '2.', '3.', '4.', '5.']);
  assert.equal(await more.count(), 0);

  const text = await page.getByRole('heading', {name: 'Khi nào cần đi khám ngay'}).boundingBox();
  const topic = await page.getByText(/^#/).filter({visible: true}).first().boundingBox();
  assert.ok(text && topic && text.y < topic.y);
});

test('the answer goes to whom the form names', async () => {
  const page = await openPost({postId: BIRTH_STORY, action: 'view-comments'});
  const field = page.getByRole('textbox', {name: 'Bình luận...'});
  const replies = page.getByRole('button', {name: /^Trả lời/});
  await replies.first().waitFor();
  const named: string[] = [];
  for (const place of [0, 1]) {
    await replies.nth(place).click();
    named.push(await field.inputValue());
    await page.getByText(`Đang trả lời ${named.at(-1)?.slice(1).trim()}`).waitFor();
  }
  assert.notEqual(named[0], named[1]);
  await page.getByRole('button', {name: 'Thôi trả lời'}).click();
  await page.getByText(/^Đang trả lời/).waitFor({state: 'detached'});
  assert.equal(await field.inputValue(), '');

  await field.fill('Em cảm ơn\ncác chị nhiều ạ');
  await page.getByRole('button', {name: 'Gửi bình luận'}).click();
  await page.getByText('Vừa xong').waitFor();
  await isAtEnd(page);
});

test('a recommended page is described by its card, and opens', async () => {
  let events = {} as ReturnType<typeof collectEvents>;
  const page = await openPost({postId: RECOMMENDATIONS}, opened => {
    events = collectEvents(opened);
  });
  const card = page.getByRole('link', {name: /Chăm sóc thai kỳ cùng bác sĩ/});
  await card.getByText('localhost').waitFor();
  await card.click();
  await page
    .frameLocator('iframe')
    .getByRole('heading', {name: 'Chăm sóc thai kỳ cùng bác sĩ'})
    .waitFor();
  await events.next('post_engage', {action: 'Press product link'});
  assert.deepEqual(app.errors, []);
});
