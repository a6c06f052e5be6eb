// The editor, the search, profiles, notifications and chat: two strangers come to talk.
import {messageOf, write} from '../chat/chat';
import {type App, expect, test} from '../fixtures';
import {backTo, fieldOf, openTab, search} from './steps';

/**
 * Lets two new accounts meet in two running applications. The author publishes two posts; the
 * reader finds them by search, follows, likes and comments with a mention; the author then goes
 * through the notifications and starts a chat that the reader answers. The search is for 'bữa mãng
 * cầu', which this text holds with a word in between and the other one holds unbroken, and both
 * must be found.
 */
const WITH_PHOTO = 'Bữa phụ mãng cầu của con';
const WITH_VIDEO = 'Con tập tắm sau bữa mãng cầu';

async function post(app: App, text: string, source: string, file: string) {
  await app.press('Viết bài');
  await fieldOf(app, 'Nhập nội dung bài viết').fill(text);
  await app.page.getByRole('checkbox', {name: 'Mang thai', exact: true}).click();
  await app.press('Thêm ảnh hoặc video');
  await app.pickFiles(() => app.press(source), `service/data/media/${file}`);
  // The chosen file has to show up as one preview before the post is sent.
  await expect(app.button(/^Xem (ảnh|video)/)).toHaveCount(1);
  // This runs twice for the author. Without it, the POST of the first post could pass for that of
  // the second.
  app.calls.forget();
  await app.press('Đăng');
  await app.calls.answered(/^POST \/api\/posts\?/);
  await expect(app.page.getByRole('link', {name: text})).toBeVisible();
}

test('a post is found and answered, and its two mothers chat', async ({
  app: author,
  anotherApp,
  service,
}) => {
  test.slow();
  const [mai, lan] = [await service.newUser(), await service.newUser()];
  await author.open('/', {as: mai});
  await post(author, WITH_VIDEO, 'Chọn từ thư viện video', 'clips/bath.mp4');
  await post(author, WITH_PHOTO, 'Chọn từ thư viện ảnh', 'icons/avocado.webp');

  const reader = await anotherApp();
  await reader.open('/', {as: lan});
  await search(reader, 'bữa mãng cầu');
  await reader.see(WITH_PHOTO);
  await reader.see(WITH_VIDEO);
  await reader.button(mai.name).first().click();
  await reader.press('Theo dõi');
  await reader.page.getByRole('link', {name: WITH_PHOTO}).click();
  await expect(fieldOf(reader, 'Bình luận...')).toBeVisible();
  await reader.press('Thích');
  await fieldOf(reader, 'Bình luận...').pressSequentially('Ngon quá @');
  // Typed key by key, the '@' brings a second button with the author's name; the last one is the
  // suggestion.
  await expect(reader.button(mai.name)).toHaveCount(2);
  await reader.button(mai.name).last().click();
  await reader.press('Gửi bình luận');
  await reader.calls.answered(/^POST .*\/comment/);

  await openTab(author, 'Thông báo');
  // Both notifications lead to the same post, and the list must be back before the next one is
  // tapped.
  for (const deed of ['đã thích bài viết', 'đã nhắc đến bạn']) {
    await author.press(new RegExp(`${lan.name} ${deed}`));
    await author.see(WITH_PHOTO);
    await author.see(`@${mai.name}`);
    await backTo(author, 'Nổi bật');
  }
  await author.press(new RegExp(`${lan.name} đã bắt đầu theo dõi`));
  await author.press('Nhắn tin');
  await write(author, 'Cảm ơn chị nhé');

  // The push message.
  await reader.press(`${mai.name} Cảm ơn chị nhé`);
  await expect(reader.page.getByRole('heading', {name: mai.name})).toBeVisible();
  await expect(messageOf(reader, 'Cảm ơn chị nhé')).toBeVisible();
  await write(reader, 'Cho em xin công thức với');
  await expect(messageOf(author, 'Cho em xin công thức với')).toBeVisible();
});
