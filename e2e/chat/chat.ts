import {type App, expect} from '../fixtures';

export const SEND = 'POST /chats/create';

export const fieldOf = ({page}: App) => page.getByRole('textbox', {name: 'Tin nhắn'});

/** The message with this text, while it is being sent or once it is stored. */
export const messageOf = ({page}: App, text: string, state: 'pending' | 'stored' = 'stored') =>
  page.locator(`[aria-busy="${state === 'pending'}"]`).filter({hasText: text});

export async function write(app: App, text: string) {
  await fieldOf(app).fill(text);
  await app.press('Gửi tin nhắn');
}

export const scrollUp = ({page}: App, isDone: () => Promise<unknown>) =>
  expect(async () => {
    await page.mouse.move(195, 400);
    await page.mouse.wheel(0, -1500);
    await isDone();
  }).toPass({intervals: [50]});
