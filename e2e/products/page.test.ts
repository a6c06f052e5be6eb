// What the product page shows, and what can be done on it beside buying.
import {expect, Screens, test} from '../fixtures';
import {scrollUntil} from '../shop/shop';
import {seeSignIn} from '../support/signIn';
import {holdVideos, playsAt, runToEnd} from '../support/videos';
import {BOTTLE, buyNow, GOAT_MILK, OATS, openProduct, READ, WIPES} from './product';

test('shows the figures of a product, and leads from them to all reviews', async ({app, page}) => {
  // One count comes as a string. The total must be 2 + 1 = 3, so the counts have to be added as
  // numbers and not joined as text.
  await app.calls.answer('/ratings', {average: 4.666, detail: {5: 2, 4: '1'}});
  await app.calls.answer('carts/countProduct', 1);
  // The record says 2 votes with a total of 9, an average of 4.5, while the ratings say 4.666. The
  // page shows 4.7, so the ratings win over the record for the average. The discount is 10.000 off
  // 110.000, or 9.09%, shown as -9%, and 1500 sold is shortened to 1k5.
  await openProduct(app, WIPES, {
    price: 100000,
    priceMarket: null,
    promotions: null,
    productBuy: 1500,
    productVoteCount: 2,
    productVoteTotal: 9,
  });
  for (const text of ['100.000đ', '110.000đ', '-9%', 'Đã bán 1k5', '4.7']) await app.see(text);
  await expect(app.button('Giỏ hàng, 1 sản phẩm')).toBeVisible();
  // This link still carries the record's 2, while the heading it leads to counts the 3 from the
  // ratings.
  await app.press('2 đánh giá');
  const heading = page.getByRole('heading', {name: 'Đánh giá sản phẩm (3)'});
  // The page scrolls to the reviews, so the heading's position is polled until it is near the top.
  await expect.poll(async () => (await heading.boundingBox())?.y).toBeLessThan(100);
  await app.press('Xem tất cả đánh giá (3)');
  await expect(app.textInFront('4.7')).toBeVisible();
  await app.see('3 đánh giá');
});

test('sends a guest who likes a product, or wants to buy it, to the sign-in', async ({app}) => {
  for (const wish of ['Thích', 'Thêm vào giỏ']) {
    // The product is opened afresh for each wish, because the first one has ended on the sign-in.
    await app.openScreen(Screens.ProductDetail, {productId: BOTTLE}, {as: 'guest'});
    await app.press(wish);
    await seeSignIn(app);
  }
  await app.calls.none(/POST \S*(like|carts)/);
});

test('says that a product is not on sale only when the service does', async ({app}) => {
  // The reading fails just once, so the retry gets through. A broken connection must offer that
  // retry, while the unknown product 99999 gets the message that it isn't on sale.
  await app.calls.cut(READ, {times: 1});
  await openProduct(app, BOTTLE);
  await app.press('Thử lại');
  await expect(buyNow(app)).toBeVisible();
  await openProduct(app, 99999);
  await app.see('Không tìm thấy sản phẩm đã chọn');
  await app.see('Sản phẩm hiện không được mở bán!');
});

test('says where to choose a coupon that names no place, and stays on the product', async ({
  app,
}) => {
  await openProduct(app, WIPES);
  await app.tap(app.button('Dùng ngay').first());
  await app.see('Bạn hãy chọn ưu đãi này ở mục "Chọn voucher" khi đặt hàng.');
  await app.press('OK');
  await expect(buyNow(app)).toBeVisible();
});

test('shows a like at once, and takes it back when the service refuses it', async ({app}) => {
  await openProduct(app, BOTTLE);
  await expect(buyNow(app)).toBeVisible();
  await app.calls.refuse('POST /like');
  // The refusal itself is held back. This leaves time to see the like shown before the service has
  // answered; once released, it turns the button back.
  const release = await app.calls.hold('POST /like');
  await app.press('Thích');
  await expect(app.button('Bỏ thích')).toBeVisible();
  release();
  await expect(app.button('Thích')).toBeVisible();
  // A single call, the like itself, may have been sent. Taking it back changes only the page,
  // since the service never accepted it.
  expect(app.calls.all('POST /like').map(({body}) => body)).toEqual([{isLike: 1}]);
});

test('counts the pictures as they are swiped, and enlarges one', async ({app}) => {
  await openProduct(app, BOTTLE);
  await app.see('1/3');
  // Dragging 300 pixels to the left brings the next picture. The counter must follow, and the
  // enlarging button must name the picture now in view.
  await app.finger.drag([340, 200], [40, 200]);
  await app.see('2/3');
  await app.events.logged('product_engage', {action: 'View product media', product_id: BOTTLE});
  await app.press('Xem ảnh 2');
  await app.reached(Screens.ImageViewModal);
});

test('puts the video before the pictures, and plays it while it is in view', async ({
  app,
  page,
}) => {
  // Done before the product opens, so that it applies from the moment the page loads its video.
  await holdVideos(page);
  await openProduct(app, OATS);
  await app.see('1/4');
  await app.press('Phát video');
  const video = page.locator('video[src$="spoon.mp4"]');
  await playsAt(video, 0);
  await app.finger.drag([340, 200], [40, 200]);
  // The slide after the video is called picture 1, although it is the second of the four that the
  // counter includes.
  await expect(app.button('Xem ảnh 1')).toBeInViewport();
  // A video that is swiped out of view must pause. After swiping back it is run to its end, and
  // the play button has to return.
  await expect(video).toHaveJSProperty('paused', true);
  await app.finger.drag([40, 200], [340, 200]);
  await runToEnd(video);
  await expect(app.button('Phát video')).toBeInViewport();
});

test("lays a promotion's watermark over the pictures", async ({app, page}) => {
  await openProduct(app, GOAT_MILK);
  // An image that fails to load still has its element, but a naturalWidth of 0. Checking for 500
  // proves that the picture itself arrived.
  const mark = page.locator('img[src$="water-mark.webp"]').first();
  await expect(mark).toBeInViewport();
  await expect(mark).toHaveJSProperty('naturalWidth', 500);
});

test('folds a tall description, and runs nothing that a partner has put into it', async ({
  app,
  page,
}) => {
  // Script, error handler and link each try to set the page title to "hit" in their own way. One
  // unchanged title at the end therefore answers for all three.
  const attack = `<script>document.title='hit'</script><img src="x" onerror="document.title='hit'">
    <a href="javascript:document.title='hit'">Bấm vào đây</a>`;
  const pictures = `${'<img src="x">'.repeat(9)}<p>Sau chín ảnh</p>`;
  // Thirty paragraphs make the description tall enough to be folded. The markup and the pictures
  // come after them, so they lie in the folded part.
  const desc = `${'<p>Một dòng mô tả</p>'.repeat(30)}${attack}${pictures}`;
  await openProduct(app, BOTTLE, {content: {desc, typeData: 1}});
  await app.see('Một dòng mô tả');
  // What is folded away loads no pictures.
  await expect(app.text('Sau chín ảnh')).toHaveCount(0);
  await app.press('Xem chi tiết');
  await app.see('Sau chín ảnh');
  // The link is clicked while the description is unfolded, since a javascript: address would run
  // only on a click. The title is checked after that.
  await app.text('Bấm vào đây').click();
  await app.press('Thu gọn');
  // Folding shortens the page a great deal, so the heading must be brought into view or the reader
  // would be left far below it.
  await expect(page.getByRole('heading', {name: 'Chi tiết sản phẩm'})).toBeInViewport();
  expect(await page.title()).not.toBe('hit');
  // The code must not turn up as readable text either, as it would if the tags were merely
  // escaped.
  await expect(page.getByText('document.title')).toHaveCount(0);
});

test('pages the questions, and keeps one that could not be posted', async ({app, page}) => {
  // The ending admits a query or nothing after /posts, so calls to longer paths below it aren't
  // counted.
  const POST = /^POST \S*\/posts(\?|$)/;
  const question = 'Bình này có tiệt trùng được không ạ?';
  await app.calls.refuse(POST, {times: 1});
  await openProduct(app, BOTTLE);
  await app.press('Đặt câu hỏi về sản phẩm tại đây');
  await page.getByRole('textbox').fill(question);
  await app.press('Gửi bình luận');
  await app.calls.answered(POST);
  // The form closes even though the posting was refused. Opening it again must bring the question
  // back, so that she needn't write it a second time.
  await expect(page.getByRole('textbox')).toHaveCount(0);

  await app.press('Đặt câu hỏi về sản phẩm tại đây');
  await expect(page.getByRole('textbox')).toHaveValue(question);
  await app.press('Gửi bình luận');
  expect((await app.calls.sent(POST, 2)).body).toMatchObject({
    desc: question,
    topicId: [393],
    type: 9,
    products: [BOTTLE],
  });
  await expect(app.button('Xem câu hỏi')).toHaveCount(3);
  await app.press('Xem tất cả câu hỏi');
  // Three questions are on the page by now, yet the next ones are asked for from offset 2: the
  // question just posted isn't counted among those read.
  expect((await app.calls.sent('/qnas', 2)).query).toMatchObject({offset: '2', limit: '2'});
  await app.text('Em ở Đà Nẵng thì mấy ngày nhận được ạ?').click();
  await app.reached(Screens.PostDetail);
});

test('goes on suggesting products, and remembers those that were opened', async ({app, page}) => {
  await openProduct(app, BOTTLE);
  // Scrolls until the second page of suggestions has been asked for, exactly once. A repeated call
  // for the same offset would fail the check.
  await scrollUntil(app, () => expect(app.calls.all(/Level1\?offset=20/)).toHaveLength(1), 900);
  await app.events.logged('product_engage', {action: 'Load more suggestion products'});

  // Product 102 is opened twice, so it must move to the front and not be listed again. The
  // history, newest first, is then 102, 105, 101, the last being the bottle opened at the start.
  for (const id of [102, 105, 102]) {
    await openProduct(app, id);
    // The saved history is awaited in each round, so the next product opens only after this one
    // has been recorded.
    await expect.poll(async () => (await app.saved()).productBrowsingHistory?.data[0]?.id).toBe(id);
  }
  await app.openScreen(Screens.ViewedProducts);
  // A list of patterns demands exactly that many elements in that order, so a second entry for the
  // teddy bear would fail here.
  await expect(page.getByRole('link').getByText(/^(Gấu bông|Bột yến mạch|Bình sữa cổ)/)).toHaveText(
    [/Gấu/, /Bột/, /Bình/],
  );
});
