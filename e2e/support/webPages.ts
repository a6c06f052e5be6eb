// Pages of the web site that a journey makes up, shown in the application's web view.
import type {Page} from '@playwright/test';

export const inWebView = (page: Page) => page.frameLocator('iframe');

export const servePage = (page: Page, address: string, body: string) =>
  page.route(address, route =>
    route.fulfill({
      contentType: 'text/html; charset=utf-8',
      body: `<!doctype html><title>Bài thử</title>${body}`,
    }),
  );

/** The shown page posts a message to the application. */
export const postFromPage = (page: Page, message: object) =>
  inWebView(page)
    .locator('html')
    .evaluate((_, text) => parent.postMessage(text, '*'), JSON.stringify(message));
