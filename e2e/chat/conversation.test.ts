// Writing to each other: the inbox, a conversation, and what goes wrong on the way.
import sharp from 'sharp';
import {type App, boxOf, expect, Screens, test} from '../fixtures';
import {fieldOf, messageOf, SEND, scrollUp, write} from './chat';

const rowOf = (app: App, name: string) => app.page.locator('#root').getByRole('button', {name});
const dotOf = (app: App, name: string) => rowOf(app, name).getByLabel('Chưa đọc');
/**
 * Offsets come from the query as text, hence the quoted numbers where they are compared.
 */
const offsetsOf = (app: App, path: string) => app.calls.all(path).map(({query}) => query.offset);

test('from the inbox through all pages of a chat, which is then seen', async ({app}) => {
  await app.openScreen(Screens.Inbox);
  await expect(dotOf(app, 'Trần Ngọc Lan')).toBeVisible();
  await rowOf(app, 'Trần Ngọc Lan').click();
  await app.calls.sent('/conversations/55');
  // Scrolling goes on until the first message of the chat is in view, which takes all four pages
  // of twenty.
  await scrollUp(app, () =>
    expect(app.text('Chị Hà ơi, chị ngủ chưa ạ?')).toBeInViewport({timeout: 100}),
  );
  await app.calls.answered('chats/list', 4);

  // Holding the answer keeps the message pending long enough to be seen in that state.
  const release = await app.calls.hold(SEND);
  await write(app, '  Chào chị  ');
  await expect(messageOf(app, 'Chào chị', 'pending')).toBeInViewport();
  release();
  await expect(messageOf(app, 'Chào chị')).toBeVisible();
  // The spaces around the text are gone, and without a product the metadata is sent with empty
  // values.
  expect((await app.calls.sent(SEND)).body).toMatchObject({
    conversationId: 55,
    messageText: 'Chào chị',
    metaData: {image_name: '', productId: 0, image: '', name: ''},
  });
  expect(offsetsOf(app, 'chats/list')).toEqual(['0', '20', '40', '60']);

  // The id given by the service is needed below: leaving the chat must report this message, not an
  // older one, as the last seen.
  const {data: stored} = await app.calls.answered(SEND);
  await app.pressBack();
  expect((await app.calls.sent('chats/seen')).body).toEqual({
    lastId: stored.id,
    conversationId: 55,
  });
  // The second read of the inbox is the one after the return; before it, the row could still show
  // the old text and dot.
  await app.calls.answered('conversations/list?offset=0&limit=20', 2);
  await expect(rowOf(app, 'Trần Ngọc Lan')).toContainText('Chào chị');
  await expect(dotOf(app, 'Trần Ngọc Lan')).toBeHidden();
});

/** As a camera writes it, with the place where it was taken. */
const photoFromHome = () =>
  sharp({create: {width: 640, height: 480, channels: 3, background: 'teal'}})
    .withExif({IFD3: {GPSLatitude: '21/1 1/1 40/1', GPSLongitude: '105/1 50/1 3/1'}})
    .jpeg()
    .toBuffer();

// Two apps run side by side, one as user 1 and one as a new person, so each message has to travel
// through the service to the other screen. The photo carries GPS data on purpose.
test('two mothers write to each other, with a photo that tells no place', async ({
  app: ha,
  anotherApp,
  service,
}) => {
  const na = await anotherApp();
  const person = await service.newUser();
  await ha.openScreen(Screens.Inbox);
  // An event without data comes first, and the inbox must still react to the real message after
  // it.
  await service.broadcast('user.1', 'SKPushUser', null);
  await na.openScreen(Screens.UserProfile, {user: {id: 1}}, {as: person});
  await na.press('Nhắn tin');
  await write(na, 'Chào chị Hà');

  await expect(dotOf(ha, person.name)).toBeVisible();
  await rowOf(ha, person.name).click();
  await expect(messageOf(ha, 'Chào chị Hà')).toBeVisible();
  const buffer = await photoFromHome();
  const photo = {name: 'be.jpg', mimeType: 'image/jpeg', buffer};
  await ha.pickFiles(() => ha.press('Thêm ảnh'), photo);
  await expect(ha.button('Bỏ ảnh')).toBeVisible();
  await write(ha, 'Ảnh đây em');
  await expect(messageOf(na, 'Ảnh đây em').getByRole('button', {name: 'Xem ảnh'})).toBeVisible();
  // The photo is fetched from the address in the stored message, so the check is on what the other
  // person gets. The width shows that it is still the full picture, and the missing EXIF that the
  // place is gone.
  const sent = await na.page.request.get((await ha.calls.answered(SEND)).data.image);
  const {width, exif} = await sharp(await sent.body()).metadata();
  expect({width, exif}).toEqual({width: 640, exif: undefined});
  await write(na, 'Xinh quá');
  await expect(messageOf(ha, 'Xinh quá')).toBeVisible();
  // Its author must have one copy, not a second one when the message comes back from the service.
  await expect(messageOf(na, 'Xinh quá')).toHaveCount(1);
  await expect(na.page.getByRole('img', {name: 'Đã xem'})).toBeHidden();

  // Leaving the chat is what reports it as seen, so the mark is expected only after this, and the
  // other app opens the chat again to read it.
  await ha.pressBack();
  await ha.calls.answered('chats/seen');
  await expect(dotOf(ha, person.name)).toBeHidden();
  await na.pressBack();
  await na.press('Nhắn tin');
  await expect(na.page.getByRole('img', {name: 'Đã xem'})).toBeVisible();

  await na.button('Xem ảnh').click({button: 'right'});
  const download = na.page.waitForEvent('download');
  await na.text('Lưu').click();
  expect((await download).suggestedFilename()).toMatch(/\.jpg$/);
});

test('a message takes along a photo that was still being read', async ({app, page}) => {
  await app.openScreen(Screens.Chat, {receivers: [{id: 3025}]});
  await fieldOf(app).fill('Ảnh đây em');
  // A cheap phone draws a photo slowly.
  await page.evaluate(() => {
    const {toBlob} = HTMLCanvasElement.prototype;
    // Each drawing is delivered a second late, so the send button is pressed before the photo is
    // ready. A function with its own "this" is needed to pass the canvas on.
    HTMLCanvasElement.prototype.toBlob = function (...how) {
      setTimeout(() => toBlob.apply(this, how), 1000);
    };
  });
  await app.pickFiles(() => app.press('Thêm ảnh'), 'assets/imgs/logo.png');
  await app.press('Gửi tin nhắn');
  // The message must have waited for the upload: its image is a web address, not a local one.
  expect((await app.calls.sent(SEND)).body).toMatchObject({
    messageText: 'Ảnh đây em',
    messageImage: expect.stringMatching(/^http/),
  });
});

test('a product goes with the first message only', async ({app}) => {
  const saleItem = {
    id: 12,
    name: 'Bình sữa cổ rộng',
    price: 200_000,
    promotions: {infoBestPrice: {bestPrice: 150_000}},
  };
  await app.openScreen(Screens.Chat, {receivers: [{id: 879}], saleItem});
  await app.see('Bình sữa cổ rộng');
  await write(app, 'Còn hàng không?');
  await expect(messageOf(app, 'Còn hàng không?')).toContainText('Bình sữa cổ rộng');
  // One match means that the product has moved from above the field into the message and is not
  // offered again.
  await expect(app.text('Bình sữa cổ rộng')).toHaveCount(1);
  // The value is the promotional price of 150.000, not the list price of 200.000.
  await app.events.logged('generate_chat_lead', {value: 150_000, currency: 'vnd'});
  await write(app, 'Mình lấy hai cái');
  expect((await app.calls.sent(SEND, 1)).body.metaData.productId).toBe(12);
  expect((await app.calls.sent(SEND, 2)).body).not.toHaveProperty('metaData');
});

test('a message waits for its conversation', async ({app}) => {
  // Without a conversation there is no id to send to, so the message must stay pending until this
  // answer comes.
  const release = await app.calls.hold('conversations/create');
  await app.openScreen(Screens.Chat, {receivers: [{id: 3025}]});
  await app.see(/^Lưu ý: Đây là kênh chat hỗ trợ/);
  await write(app, 'Cho mình hỏi');
  await expect(messageOf(app, 'Cho mình hỏi', 'pending')).toBeVisible();
  release();
  await expect(messageOf(app, 'Cho mình hỏi')).toBeVisible();
  // The screen and the message need the same conversation, and it may be created only once.
  expect(app.calls.all('conversations/create')).toHaveLength(1);
});

test('a failed message comes back with its photo, and takes no other along', async ({
  app,
  service,
}) => {
  await app.calls.reply('/image/upload', {isOk: 0, data: {}}, {times: 1});
  // Works together with the reply above: the upload fails, but only when released, which leaves
  // time for another message to arrive in between.
  const release = await app.calls.hold('/image/upload');
  await app.openScreen(Screens.Chat);
  await app.pickFiles(() => app.press('Thêm ảnh'), 'assets/imgs/logo.png');
  await expect(app.button('Bỏ ảnh')).toBeVisible();
  await write(app, 'Xem này');
  const pending = messageOf(app, 'Xem này', 'pending');
  await expect(pending.getByRole('button', {name: 'Xem ảnh'})).toBeVisible();
  const chat = {id: 9000, sender: {id: 2}, message: 'Em vẫn ở đây'};
  // Comes while the own message is pending. Taking that one back must not remove this one.
  await service.broadcast('chat.55', 'SKPushUser', {data: {chat}});
  await expect(messageOf(app, 'Em vẫn ở đây')).toBeVisible();

  release();
  await expect(fieldOf(app)).toHaveValue('Xem này');
  await expect(app.button('Bỏ ảnh')).toBeVisible();
  await expect(pending).toBeHidden();
  await expect(messageOf(app, 'Em vẫn ở đây')).toBeVisible();
  // The upload failed, so the message itself was never sent.
  await app.calls.none(SEND);
});

test('a message on its way is still there when its chat is opened again, and so is a refused one', async ({
  app,
}) => {
  const refusal = 'Bạn đã bị chặn';
  // The refusal is set now but arrives only at the release, after the chat has been left for the
  // second time.
  await app.calls.refuse(SEND, {msg: refusal});
  const release = await app.calls.hold(SEND);
  await app.openScreen(Screens.Inbox);
  await rowOf(app, 'Trần Ngọc Lan').click();
  await write(app, 'Chị ơi');
  await expect(messageOf(app, 'Chị ơi', 'pending')).toBeVisible();
  await app.pressBack();
  await rowOf(app, 'Trần Ngọc Lan').click();
  // A pending message is not yet in the list that the service returns, so the app has to keep it
  // across the reopening, and without doubling it.
  await expect(messageOf(app, 'Chị ơi', 'pending')).toHaveCount(1);
  await expect(messageOf(app, 'Chị ơi', 'pending')).toBeInViewport();

  await app.pressBack();
  release();
  await app.see(refusal);
  await rowOf(app, 'Trần Ngọc Lan').click();
  // The chat was closed when the refusal came, yet its text waits in the field.
  await expect(fieldOf(app)).toHaveValue('Chị ơi');
  await expect(messageOf(app, 'Chị ơi', 'pending')).toBeHidden();
});

test('older messages move nothing, and lose none that came meanwhile', async ({app, service}) => {
  // Matches the second page only, so the first one loads as usual.
  const release = await app.calls.hold(/chats\/list.*offset=20/);
  await app.openScreen(Screens.Chat);
  const oldest = app.text('Lợi còn đau mà em. Em nấu loãng hơn, để nguội hẳn rồi hãy đút');
  await scrollUp(app, () => expect(oldest).toBeInViewport({timeout: 100}));
  // The new message below must arrive while this request is under way, because that is when a late
  // page could overwrite it.
  await app.calls.sent(/chats\/list.*offset=20/);
  const chat = {id: 9000, sender: {id: 2}, message: 'Chị ơi?'};
  await service.broadcast('chat.55', 'SKPushUser', {data: {chat}});
  await expect(messageOf(app, 'Chị ơi?')).toBeAttached();
  // Measured after the new message has come, so that any later shift is due to the older page
  // alone.
  const before = await boxOf(oldest);

  release();
  // The older messages are added out of sight above, so they are expected in the document and not
  // in view.
  await expect(app.text('Mà con lại lười ăn cháo')).toBeAttached();
  expect((await boxOf(oldest)).y).toBe(before.y);
  await expect(messageOf(app, 'Chị ơi?')).toBeAttached();
});

test('older messages come when the top is reached as the first ones appear', async ({app}) => {
  const release = await app.calls.hold(/chats\/list.*offset=0/);
  await app.openScreen(Screens.Chat);
  await expect(fieldOf(app)).toBeVisible();
  // The observer is in place before the first page is released, so it acts in the same moment as
  // the messages appear, sooner than a wheel could.
  await app.page.evaluate(text => {
    new MutationObserver((_changes, observer) => {
      const rows = [...document.querySelectorAll('[aria-busy]')];
      let box = rows.find(row => row.textContent?.includes(text));
      // Disconnecting first makes the jump happen once; messages added later do not set it off
      // again.
      if (box) observer.disconnect();
      // Every ancestor is scrolled to its limit, so the test need not know which of them is the
      // list.
      for (; box; box = box.parentElement ?? undefined) box.scrollTop = box.scrollHeight;
    }).observe(document, {childList: true, subtree: true});
  }, 'Trộm vía con nhé');
  release();
  await app.calls.sent(/chats\/list.*offset=20/);
});

test('the contacts are searched once the typing pauses', async ({app, page}) => {
  // Installed before the screen opens, so that the app's timers run on this clock.
  await page.clock.install();
  await app.openScreen(Screens.ListUserChat);
  await app.see('Huỳnh Như Ý');
  // With time standing still, the typing itself uses up none of the pause that is measured next.
  await app.stopClock();
  await page.getByRole('textbox').pressSequentially('Lan');
  // At 499 ms after the last key nothing may have been asked; the search follows when the clock
  // goes on.
  await page.clock.runFor(499);
  await app.calls.none('search/users');
  await page.clock.resume();
  await app.calls.sent(/search\/users.*offset=20/);
  await app.press('Trần Ngọc Lan');
  // The first search already has the whole name, so no call was made for "L" or "La".
  expect((await app.calls.sent('search/users')).query).toMatchObject({
    userName: 'Lan',
    offset: '0',
  });
  // Choosing a contact leads to the conversation that exists with her, 55, and not to a new one.
  expect((await app.calls.answered('conversations/create')).data.id).toBe(55);
});

test('a long text with a photo leaves the send button above the keyboard', async ({app, page}) => {
  await app.openScreen(Screens.Chat, {conversationId: 55, receivers: [{id: 2}]});
  await fieldOf(app).fill('Bé nhà em dạo này hay quấy đêm quá. '.repeat(10));
  await app.pickFiles(() => app.press('Thêm ảnh'), 'assets/imgs/logo.png');
  await expect(app.button('Bỏ ảnh')).toBeVisible();
  // The lower viewport stands for the room that an open keyboard leaves. A ratio of 1 asks for the
  // whole button, not just an edge of it.
  await page.setViewportSize({width: 390, height: 308});
  await expect(app.button('Gửi tin nhắn')).toBeInViewport({ratio: 1});
});
