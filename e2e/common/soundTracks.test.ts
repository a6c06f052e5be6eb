// Sound tracks that play on while the user does something else.
import {expect, test} from '../fixtures';

test('tracks follow each other in a ring, heed the lock screen, and play under other screens', async ({
  app,
  page,
}) => {
  await app.openGallery('SoundTracks', {as: 'new'});
  const shows = (state: string) => expect(page.getByText(state)).toBeVisible();
  // A test can't press the buttons of a lock screen, so the handlers are caught as they are
  // registered. This has to be in place before the first track plays.
  await page.evaluate(`
    globalThis.lockScreen = {};
    navigator.mediaSession.setActionHandler = (action, press) => { lockScreen[action] = press; };
  `);
  await app.press(/PHÁT HAI BÀI/i);
  await shows('Ru con · playing');
  await page.evaluate('lockScreen.nexttrack()');
  await shows('Kể chuyện · playing');
  // There are two tracks and the second is playing, so its end has to lead back to the first.
  await app.press(/Gần cuối bài/i);
  await shows('Ru con · playing');
  await page.evaluate('lockScreen.pause()');
  await shows('Ru con · paused');
  await page.evaluate('lockScreen.play()');
  await shows('Ru con · playing');

  await page.keyboard.press('Escape');
  await app.pressTab(/^Mua sắm/);
  // The gallery with its state text is left behind by now, so the browser's media session is asked
  // instead.
  expect(await page.evaluate('navigator.mediaSession.playbackState')).toBe('playing');
  expect(await page.evaluate('navigator.mediaSession.metadata.title')).toBe('Ru con');
});
