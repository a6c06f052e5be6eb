// Writing a post, its media, and its way into the feed.
import {type App, expect, Screens, test} from '../fixtures';

const PHOTOS = ['avocado', 'banana', 'carrot'].map(name => `service/data/media/icons/${name}.webp`);
const VIDEO = 'service/data/media/clips/bath.mp4';
/**
 * The question mark keeps the pattern to requests on the list of posts itself, so that addresses
 * below a single post don't match.
 */
const NEW_POST = /^POST \/api\/posts\?/;
const RETRY = 'Tải lên thất bại. Bấm để thử lại!';

const topic = (app: App, name: string) => app.page.getByRole('checkbox', {name, exact: true});

/**
 * Text and topic are the two things the editor insists on, so after this a post can be sent.
 */
async function write(app: App, text: string) {
  await app.page.getByRole('textbox', {name: 'Nhập nội dung bài viết'}).fill(text);
  await topic(app, 'Mang thai').click();
}

async function pick(app: App, source: string, files: string | string[]) {
  await app.press('Thêm ảnh hoặc video');
  await app.pickFiles(() => app.press(source), files);
  // The sheet has to be gone before the next step, or it could lie over the button that is pressed
  // next.
  await expect(app.button(source)).toHaveCount(0);
}

test('a post with photos is checked, shown while it is uploaded, and then in the feed', async ({
  app,
  page,
}) => {
  // With the answer held, the post stays in its uploading state until release, long enough for the
  // placeholder to be seen.
  const release = await app.calls.hold(NEW_POST);
  await app.openScreen(Screens.Post);
  await app.press('Thêm ảnh hoặc video');
  await expect(app.button('Chụp ảnh ngay')).toBeVisible();
  // Going back closes the sheet alone. The editor stays open under it, as the next press on its
  // button shows.
  await app.goBack();
  await expect(app.button('Chụp ảnh ngay')).toHaveCount(0);
  // The checks come one at a time: the text is asked for first, and the topic once there is text.
  await app.press('Đăng');
  await app.see('Nhập nội dung để chia sẻ bài viết tới cộng đồng!');
  await page.getByRole('textbox').fill('Bữa phụ hôm nay');
  await app.press('Đăng');
  await app.see('Hãy chọn chủ đề cho bài viết của bạn!');

  // Four topics are clicked and the fourth is turned down, so three ids reach the request below.
  for (const name of ['Mẹ bầu ăn gì', 'Mang thai', 'Sau sinh', 'Chuẩn bị sinh']) {
    await topic(app, name).click();
  }
  await app.see('Chọn tối đa 3 chủ đề');
  await pick(app, 'Chọn từ thư viện ảnh', PHOTOS);
  await app.press('Xoá ảnh 2');
  await app.press('Đăng');

  const {body} = await app.calls.sent(NEW_POST);
  expect(body).toMatchObject({title: 'none', contentType: 1, type: 2, topicId: [211, 201, 213]});
  // Three photos were picked and the second was removed, which leaves two.
  expect(body.images).toHaveLength(2);
  await app.see('Sắp hoàn tất...');
  release();
  await app.events.logged('editor_submit_success');
  await expect(app.text('Sắp hoàn tất...')).toHaveCount(0);

  // After a refresh the feed has the post itself, and only once.
  await app.finger.pullDown();
  // The feed was loaded once before, so the second answer is the one to the refresh. Counting
  // earlier could find the placeholder instead of the post.
  await app.calls.answered(/discoveryV2.*offset=0/, 2);
  await app.finger.scroll(600);
  await expect(app.text('Bữa phụ hôm nay')).toHaveCount(1);
});

test('a video whose upload fails is sent anew from its placeholder, a refused post from the editor', async ({
  app,
}) => {
  // The first upload gets a regular answer that says not everything has arrived. The application
  // has to treat this as a failure too, and the retry then meets the real service.
  await app.calls.reply('POST /partUpload', {data: {allUploaded: 0}}, {times: 1});
  await app.openScreen(Screens.Post);
  await write(app, 'Con tập tắm');
  // The sheet opens again after it was put away without a choice.
  await app.press('Thêm ảnh hoặc video');
  await expect(app.button('Chọn từ thư viện video')).toBeInViewport({ratio: 1});
  await app.finger.tapAt([195, 300]);
  await expect(app.button('Chụp ảnh ngay')).toHaveCount(0);
  await pick(app, 'Chọn từ thư viện ảnh', PHOTOS);
  await pick(app, 'Chọn từ thư viện video', VIDEO);
  // Three photos went in before the video and one preview is left: the video has taken their
  // place. The sent post accordingly has no images.
  await expect(app.button(/^Xem (ảnh|video)/)).toHaveCount(1);
  await app.press('Đăng');

  await app.see(RETRY);
  // As long as the video isn't uploaded, no post may go out that lacks it.
  await app.calls.none(NEW_POST);
  await app.press(RETRY);
  const {data} = await app.calls.answered(NEW_POST);
  expect((await app.page.request.get(data.videos[0].url)).ok()).toBe(true);
  expect(data.images).toEqual([]);
  await expect(app.text(RETRY)).toHaveCount(0);
  // Screens that are covered stay in the document, so only visible copies are counted.
  await expect(app.text('Con tập tắm').filter({visible: true})).toHaveCount(1);

  // A refusal differs from a broken upload: sending the same text again would not help, so there
  // is no placeholder left in the feed, and text and topic wait in the editor.
  await app.calls.refuse(NEW_POST, {msg: 'Bài viết có từ không phù hợp', times: 1});
  await app.press('Viết bài');
  await write(app, 'Thanh lý đồ sơ sinh');
  await app.press('Đăng');
  await app.see('Bài viết có từ không phù hợp');
  await expect(app.text('Thanh lý đồ sơ sinh')).toHaveCount(0);
  await app.press('Viết bài');
  await expect(app.page.getByRole('textbox')).toHaveValue('Thanh lý đồ sơ sinh');
  await expect(topic(app, 'Mang thai')).toBeChecked();
});

test('a student asks about a lesson, and the question keeps what it is about', async ({app}) => {
  const about = {questionableId: 901, questionableType: 'lesson'};
  const extraData = {courseId: 9, title: 'Bài 1', image: 'banner.jpg'};
  await app.openScreen(Screens.Post, {contentType: 2, ...about, extraData});
  await app.calls.answered('inventoryV3');
  await write(app, 'Bài này tập lúc nào ạ?');
  await app.press('Đăng');
  const {data} = await app.calls.answered(NEW_POST);
  // What the question is about comes back unchanged, apart from the lesson's image, which is
  // empty.
  expect(data).toMatchObject({contentType: 2, ...about, extraData: {...extraData, image: ''}});
});

for (const hasBanner of [true, false]) {
  test(`who has no course can't ask the experts, ${hasBanner ? 'with' : 'without'} a banner`, async ({
    app,
    page,
    service,
  }) => {
    if (!hasBanner) await service.configure({configQuestionExpertBanner: null});
    await app.openScreen(Screens.Post, {contentType: 2}, {as: 'new'});
    await expect(app.button('Đăng')).toBeDisabled();
    // The loading sign has to go first. Without a banner the button is expected to be missing, and
    // that would also be true before the answer is in.
    await expect(page.getByRole('status', {name: 'Đang tải'})).toHaveCount(0);
    await expect(app.button('Xem chi tiết')).toHaveCount(hasBanner ? 1 : 0);

    await app.pressTab('Cộng đồng');
    await write(app, 'Chào cả nhà');
    await app.press('Đăng');
    // The screen was opened with content type 2. Moving to the community tab has to change what is
    // sent to 1, and not just what is shown.
    expect((await app.calls.sent(NEW_POST)).body.contentType).toBe(1);
  });
}
