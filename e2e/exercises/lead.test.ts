// The form in which a learner asks to be called about a course.
import {expect, Screens, test} from '../fixtures';

const LEAD = 'POST /course/submitLead';

test('the form names all that is missing, sends the rest, and remembers the place', async ({
  app,
  page,
}) => {
  await app.openScreen(Screens.ModalSubmitLead);
  await app.calls.answered('GET /districts');
  await app.press('XÁC NHẬN');
  await expect(page.getByRole('alert')).toHaveText([
    /Vui lòng chọn tỉnh \/ thành phố/,
    /Vui lòng chọn quận \/ huyện/,
    /Vui lòng nhập địa chỉ/,
  ]);
  await app.calls.none(LEAD);

  for (const name of ['Chọn tỉnh / thành phố', 'Chọn quận / huyện']) {
    await app.press('Quận / Huyện');
    const picker = page.getByRole('dialog', {name});
    await picker.getByRole('radio').first().click();
    await expect(picker).toBeHidden();
  }
  await page.getByRole('textbox', {name: 'Địa chỉ chi tiết'}).fill('12 Nguyễn Trãi');
  const phone = page.getByPlaceholder('Nhập số điện thoại');
  await phone.fill('0983456120');
  const release = await app.calls.hold(LEAD);
  await app.press('XÁC NHẬN');

  const {body} = await app.calls.sent(LEAD);
  await expect(phone).not.toBeEditable();
  release();
  expect(body).toMatchObject({productId: 141, salePrice: 499_000, address: '12 Nguyễn Trãi'});
  expect(body).toMatchObject({provinceId: 1, districtId: 101});
  expect(body.phone).toBe('0983456120');
  await app.events.logged('course_lead_submit', {user_day: '4', course_id: '41', status: '1'});
  await expect(app.button('XÁC NHẬN')).toBeHidden();
  await expect.poll(async () => (await app.saved()).delivery?.address).toBeTruthy();

  await app.backAtRoot();
  await app.openScreen(Screens.ModalSubmitLead);
  await expect(app.button(`Quận / Huyện, ${body.districtName}`)).toBeVisible();
});
