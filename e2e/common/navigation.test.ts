// The ways to a screen: tabs, links, addresses and pushes; and what is reported of them.
import {expect, Screens, test} from '../fixtures';
import {tapPush} from '../support/push';
import {seeHome} from '../support/signIn';

test('takes touches in a tab that is shown again', async ({app, page}) => {
  await app.open('/', {as: 'new'});
  // The home tab comes twice, since the title is about a tab that is shown again after another one
  // has covered it.
  for (const name of ['Mua sắm', 'Trang chủ', 'Học tập', 'Trang chủ', 'Thông báo']) {
    const tab = page.getByRole('tab', {name}).last();
    await tab.click();
    await expect(tab).toHaveAttribute('aria-selected', 'true');
  }
  // A tab can look selected before its history entry is written. Going back waits for an entry
  // with a level above zero, or it could start from the wrong place.
  await page.waitForFunction(() => history.state?.level);
  await app.goBack();
  await seeHome(app);
});

test('opens a screen from a link in a text, and nothing from a broken one', async ({
  app,
  page,
  service,
}) => {
  const person = await service.newUser();
  await app.openGallery('Html', {as: person});
  // A percent sign without two hex digits after it can't be decoded. Neither this text nor the
  // next opens a screen that needs leaving, so the loop can go straight on.
  await app.text('/giam-50%').click();
  await app.text('/question/show/123').click();
  for (const path of [
    '/question/show/123.html',
    '/club/view/Ten_cau_lac_bo/10196.html',
    '/answer/show/55/77',
  ]) {
    await app.text(path).click();
    // The text has to be covered by the new screen before going back, or the step back could come
    // too early and leave the gallery itself.
    await expect(app.text(path)).toBeHidden();
    await app.goBack();
  }
  await app.text('/question/create').click();
  await expect(page.getByRole('heading', {name: 'Hỏi đáp', exact: true})).toBeVisible();
  await app.reached(Screens.BaseWebView);

  const views = app.events.named('screen_view').map(({screen_name}) => screen_name);
  // The loop accounts for the three views in the middle and the last link for the web view. The
  // gallery's own views are dropped, so returning to it doesn't disturb the order.
  expect(views.filter(name => name !== 'gallery')).toEqual([
    Screens.Feed,
    Screens.PostDetail,
    Screens.TopicProfile,
    Screens.PostDetail,
    Screens.BaseWebView,
  ]);
  expect(await app.events.logged('webview_open')).toEqual({
    page_title: 'Hỏi đáp',
    page_url: `${service.origin}/question/create`,
    user_id: String(person.id),
  });
});

test('shows a post to whoever opens its copied link, also after a reload', async ({app, page}) => {
  await app.open('/question/show/3001.html', {as: 'new'});
  await expect(page).toHaveURL('/post/3001');
  await app.reached(Screens.PostDetail);
  // What was logged before the reload must not stand in for what the reloaded page logs.
  app.events.forget();
  await page.reload();
  await app.reached(Screens.PostDetail);
  await app.goBack();
  await seeHome(app);

  await app.open('/post/giam-50%');
  await seeHome(app);
});

test('starts from a push with its screen over the home tab, also when the push is broken', async ({
  app,
  service,
}) => {
  const person = await service.newUser();
  const url = 'https://own.example/?action=chat&conversation_id=9&action_user=12';
  // The push travels as JSON inside one query parameter, encoded as a whole so that the & and ? of
  // its own link don't split the address.
  const address = (link: string) =>
    `/?notification=${encodeURIComponent(JSON.stringify({url: link}))}`;
  await app.open(address(url), {as: person});
  await app.reached(Screens.Chat);
  await app.goBack();
  await seeHome(app);

  await tapPush(app, service, person.id, {url: '?action=comment&post_id=5'});
  await app.reached(Screens.PostDetail);

  // Encoded, %25 becomes %2525. One decoding gives back t=50%25 and a second leaves t=50%, which
  // can't be decoded again. The home tab has to come up all the same, without the chat.
  await app.open(address(`${url}&t=50%25`));
  await seeHome(app);
});

test('reports what was seen in a list once, after one and after three seconds', async ({app}) => {
  await app.openGallery('Lists', {as: 'new'});
  // This is the last name in the expected order, so once it is there the earlier ones can be read
  // without polling.
  await app.events.logged('post_instant_view', {post_id: 1});
  const logged = app.events
    .all()
    .filter(({params}) => params.post_id === 1 || params.item_list_name === 'gallery');
  // The first row is what one second brings and the second row what three bring. A repeat of
  // either group would make the list longer and fail the comparison.
  expect(logged.map(({name}) => name)).toEqual([
    ...['vml_ad_impression', 'view_item_list', 'post_impression'],
    ...['ad_view', 'view_item_list', 'post_instant_view'],
  ]);
});
