// Every area keeps something of its user. None of it is left for the next one on the same phone.
import {messageOf, write} from '../chat/chat';
import {type App, atRest, expect, Screens, test} from '../fixtures';
import {seeHome, seeSignIn, signInWithCode} from '../support/signIn';
import {backTo, fieldOf, leaveSearch, openShopAsBuyer, openTab, search} from './steps';

/** What only she has. Her name is not among it: her posts are public. */
const HERS = {
  phone: '0900000001',
  address: '12 Phố Huế',
  message: 'Chị kể riêng em nghe thôi',
  childsBirthday: 'birthdate',
  search: 'rạn da bụng',
  bankAccount: '190333444555',
  course: 'Toán lớp 1',
};

/** No control leads to these two screens. */
const openUnlinked = (app: App, screen: typeof Screens.PaymentInfo | typeof Screens.Inbox) =>
  app.page.evaluate(`openWithProps('${screen}', '{}')`);

/**
 * The wait comes first because a screen that has not loaded shows no text either, and the check
 * would pass too early. Hidden matches are left out, as screens underneath may stay in the page.
 */
async function seeNo({page}: App, text: string) {
  await atRest(page);
  await expect(page.getByText(text).filter({visible: true})).toHaveCount(0);
}

/**
 * Walks through the areas as the first user and checks that each thing is really there, for its
 * absence later would otherwise prove nothing. It starts on the feed and ends on the tab 'Cá
 * nhân', where the test signs her out.
 */
async function leaveTraces(app: App) {
  await search(app, HERS.search);
  await leaveSearch(app);
  await app.button('Trần Ngọc Lan').first().click();
  await app.press('Nhắn tin');
  await write(app, HERS.message);
  await expect(messageOf(app, HERS.message)).toBeVisible();
  await backTo(app, 'Nhắn tin');
  await backTo(app, 'Viết bài');

  await openShopAsBuyer(app);
  await app.press(/^Giỏ hàng, \d+ sản phẩm/);
  await app.page.getByRole('checkbox', {name: 'Chọn Gấu bông'}).click();
  await app.press('Mua hàng');
  // A pattern, since the button's name holds more than the street.
  await app.press(new RegExp(HERS.address));
  await app.see(/48 Trần Phú/);
  for (const under of ['Đặt hàng', 'Mua hàng', 'Tìm kiếm...']) await backTo(app, under);

  await openTab(app, 'Học tập');
  await app.see('1.240');
  await app.see(HERS.course);
  await openTab(app, 'Thông báo');
  await app.see(/đã bắt đầu theo dõi bạn/);

  await openTab(app, 'Cá nhân');
  await app.press('Trang cá nhân');
  await app.press(/^\d+ Theo dõi$/);
  // The list is saved some time after it shows, hence the polling. It must not be empty here,
  // because the end of the test expects an empty one.
  await expect.poll(async () => (await app.saved()).followingUsers.data).not.toEqual([]);
  await backTo(app, 'Cài đặt');
  await backTo(app, 'Ví ưu đãi');

  await openUnlinked(app, Screens.PaymentInfo);
  await app.press('Chọn ngân hàng');
  await app.page.getByRole('radio', {name: 'ACB'}).click();
  await expect(app.button('Ngân hàng Á Châu')).toBeVisible();
  // The choice of banks has to be gone before the fields are filled, or it could still cover them.
  await expect(app.page.getByRole('radio')).toHaveCount(0);
  await fieldOf(app, 'Số tài khoản').fill(HERS.bankAccount);
  await fieldOf(app, 'Tên chủ tài khoản').fill('NGUYEN THU HA');
  await app.press('Hoàn thành');
  // Shows that the account number really reaches the phone's storage. Signing out then has
  // something to remove.
  await expect.poll(app.kept).toContain(HERS.bankAccount);
  await backTo(app, 'Ví ưu đãi');
}

/**
 * Visits the same areas as the next user and expects the text that each shows when it is empty. It
 * begins on the home screen, right after sign-in.
 */
async function findNoTraces(app: App) {
  await app.press('Tìm kiếm');
  await app.see('CHỦ ĐỀ GỢI Ý CHO BẠN');
  await seeNo(app, HERS.search);
  await app.press('Hủy');

  await openTab(app, 'Mua sắm');
  await app.press('Giỏ hàng, 0 sản phẩm');
  await app.see('Bạn chưa có sản phẩm nào trong giỏ');
  await backTo(app, 'Tìm kiếm...');

  await openTab(app, 'Học tập');
  // The same tab showed the first user her course at once. For someone without courses the
  // catalogue has to be chosen instead.
  await expect(app.tab('Danh mục khóa học', {selected: true})).toBeVisible();
  await app.pressTab('Khóa học của tôi');
  await app.see('Bạn chưa đăng ký khoá học nào!');
  await openTab(app, 'Thông báo');
  await app.see('Bạn chưa có thông báo nào!');

  await openTab(app, 'Cá nhân');
  await app.press('Thông tin con');
  await app.see(/^Bạn chưa có bất kỳ thông tin con nào/);
  await backTo(app, 'Ví ưu đãi');
  await app.press(/^Học tập - Đổi quà/);
  await app.see('Bạn chưa sở hữu ưu đãi nào!');
  await app.see('0');
  await backTo(app, 'Ví ưu đãi');

  await openUnlinked(app, Screens.Inbox);
  // The inbox is empty until its list arrives, so the message is looked for only after the answer.
  await app.calls.answered('conversations/list');
  await seeNo(app, HERS.message);
  await backTo(app, 'Ví ưu đãi');
  await openUnlinked(app, Screens.PaymentInfo);
  await app.see('Chọn ngân hàng');
  await expect(fieldOf(app, 'Số tài khoản')).toHaveValue('');
}

test('the next user of a phone finds nothing of the one before', async ({app, service}) => {
  test.slow();
  const first = await service.knownUser();
  const next = await service.newUser();
  await service.post('/api/users/finishOnboarding', {}, next);
  // Gives the pairs still found on the phone, not a yes or no: a search left behind would appear
  // as ['search', 'rạn da bụng'] in the failure. Her token is added here because it is known only
  // when the test runs.
  const tracesOnPhone = async () => {
    const kept = await app.kept();
    return Object.entries({...HERS, token: first.token}).filter(([, text]) => kept.includes(text));
  };

  await app.open('/', {as: first});
  await leaveTraces(app);
  await app.press('Đăng xuất');
  await seeSignIn(app);
  // Removal may end a little after the sign-in screen shows, so the check is repeated until
  // nothing is left.
  await expect.poll(tracesOnPhone).toEqual([]);

  // The first user's own calls rightly carried her token. They are dropped here, so that the check
  // at the end sees just those made after she left.
  app.calls.forget();
  await signInWithCode(app, service, next.phone);
  await seeHome(app);
  await findNoTraces(app);

  // What was still in memory would have been saved again by now.
  expect(await tracesOnPhone()).toEqual([]);
  const saved = await app.saved();
  // Only these parts are compared, so other saved data may differ. Each is one that leaveTraces
  // had filled or that the empty screens rely on.
  expect(saved).toMatchObject({
    cart: {itemInCart: 0},
    delivery: {address: null},
    followingUsers: {data: []},
    userAssistant: {children: []},
  });
  const tokens = app.calls.all('/api/').map(({request}) => request.headers().authorization);
  // This comes before the negative check and gives it weight: with no calls collected, the absence
  // of the old token would mean nothing.
  expect(tokens).toContain(`Bearer ${saved.app.accessToken}`);
  expect(tokens).not.toContain(`Bearer ${first.token}`);
});
