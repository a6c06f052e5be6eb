import type {App} from './app';

/** The date in so many days, as the phone shows it: DD/MM/YYYY. */
export const dateIn = (days: number) =>
  new Date(Date.now() + days * 24 * 60 * 60 * 1000).toLocaleDateString('en-GB');

/** Sets the open date picker to "DD/MM/YYYY", and confirms. */
export async function pickDate(app: App, date: string) {
  const [day = '', month = '', year = ''] = date.split('/');
  for (const [name, number] of Object.entries({Năm: year, Tháng: month, Ngày: day})) {
    await app.page.getByRole('slider', {name}).focus();
    await app.page.keyboard.type(number);
  }
  await app.press('Xong');
}
