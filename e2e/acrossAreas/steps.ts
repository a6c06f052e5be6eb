// What the journeys across the areas share. They start on the tabs or at the sign-in, move by taps
// alone, and get the service's own answers.
import {type App, expect} from '../fixtures';

export const fieldOf = ({page}: App, name?: string) => page.getByRole('textbox', {name});

/** The name of a tab goes on when it has news. */
export const openTab = (app: App, name: string) => app.pressTab(new RegExp(`^${name}`));

/** Taps the arrow of the screen in front, and waits for a control of the one under it. */
export async function backTo(app: App, control: string | RegExp) {
  await app.pressBack();
  await expect(app.button(control).or(app.tab(control)).first()).toBeVisible();
}

/** From the home tab to the results. */
export async function search(app: App, text: string) {
  await app.press('Tìm kiếm');
  await fieldOf(app, 'Tìm kiếm...').fill(text);
  await app.page.keyboard.press('Enter');
  await expect(app.tab('Bài viết', {selected: true})).toBeVisible();
}

/** From the results, through the suggestions, to the home tab. */
export async function leaveSearch(app: App) {
  await app.press('Hủy');
  await expect(app.tab('Bài viết')).toBeHidden();
  await app.press('Hủy');
}

/** The known account is first asked to review a purchase. */
export async function openShopAsBuyer(app: App) {
  await openTab(app, 'Mua sắm');
  await app.see('Bạn có hài lòng với sản phẩm này không?');
  await app.press('Đóng');
}
