// The card that tells how each phone of a word was pronounced.
import {expect, Screens, test} from '../fixtures';

test('the card follows a finger down, and only a long way puts it away', async ({app, page}) => {
  await app.openScreen(Screens.WordScoreList);
  const card = page.getByRole('dialog');
  await expect(card).toBeVisible();
  await app.finger.swipe([195, 260], [195, 320]);
  await expect(card).toHaveCSS('transform', 'matrix(1, 0, 0, 1, 0, 0)');
  await app.finger.swipe([195, 260], [195, 560]);
  await expect(card).toBeHidden();
});
