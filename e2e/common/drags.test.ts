// What lies over the screens is turned, zoomed and put away with a finger.
import {boxOf, expect, Screens, test} from '../fixtures';

test('a picture follows the finger down, and is put away by a long pull only', async ({
  app,
  page,
  service,
}) => {
  const names = ['woman-light', 'pregnant-woman-light', 'woman-light'];
  const images = names.map(name => ({url: `${service.origin}/pictures/avatar/${name}.webp`}));
  await page.clock.install();
  // The index counts from 0 and the names of the pictures from 1, so index 2 opens 'Ảnh 3 trên 3'.
  await app.openScreen(Screens.ImageViewModal, {images, index: 2}, {as: 'guest'});
  const picture = (number: number) => page.getByRole('img', {name: `Ảnh ${number} trên 3`});
  // Only the one in front is loaded in its full size.
  await expect(page.locator('img[style*="object-fit: fill"]')).toHaveCount(1);
  // The place is asked for again and again until it fits, because the picture is still moving when
  // the finger has gone. An x of 0 means that it is the one in front.
  const placeOf = (number: number) => expect.poll(() => picture(number).boundingBox());
  const pullDown = (by: number, whileHeld?: () => Promise<void>) =>
    app.finger.drag([100, 400], [100, 400 + by], whileHeld);
  /** The picture counts taps by a timer, which must not run out between the two. */
  async function doubleTap() {
    await app.stopClock();
    await app.finger.doubleTap([195, 400]);
    await page.clock.resume();
  }

  await placeOf(3).toMatchObject({x: 0});
  // A drag of 250 to the right brings the previous picture, from 3 to 2.
  await app.finger.drag([100, 400], [350, 400]);
  await placeOf(2).toMatchObject({x: 0});

  const {y, width} = await boxOf(picture(2));
  // At 70 the picture has moved by exactly as much while held, and returns once let go. The pull
  // of 90 at the end puts it away, so the limit lies between the two.
  await pullDown(70, () => placeOf(2).toMatchObject({y: y + 70}));
  await placeOf(2).toMatchObject({y});

  await doubleTap();
  await expect.poll(async () => (await boxOf(picture(2))).width).toBeGreaterThan(800);
  // Longer than the 90 that closes a picture in its normal size, yet while zoomed it must not
  // close. The second that runs afterwards gives a closing time to show.
  await pullDown(120);
  await page.clock.runFor(1000);
  await expect(picture(2)).toHaveCount(1);
  await doubleTap();
  await placeOf(2).toMatchObject({x: 0, width});

  await pullDown(90);
  await expect(picture(2)).toHaveCount(0);
});

test('a sheet that is dragged down goes back up, or from half way on closes', async ({app}) => {
  await app.openScreen(Screens.PickerModal, {}, {as: 'guest'});
  const first = app.button(/Chia sẻ bài viết/);
  const {y: top} = await boxOf(first);
  const topOf = expect.poll(async () => (await boxOf(first)).y);

  // A pull of 80 moves the sheet while the finger is down, and letting go brings it back to the
  // very same place. The 230 below is beyond half way and closes it.
  await app.finger.drag([100, top], [100, top + 80], () => topOf.toBeGreaterThan(top));
  await topOf.toBe(top);
  await app.finger.drag([100, top], [100, top + 230]);
  await expect(first).toHaveCount(0);
});
