import type {BrowserContextOptions} from '@playwright/test';

/** What makes a browser's window a phone in Vietnam. */
export const phone = {
  viewport: {width: 390, height: 844},
  deviceScaleFactor: 2,
  hasTouch: true,
  locale: 'vi-VN',
  timezoneId: 'Asia/Ho_Chi_Minh',
} satisfies BrowserContextOptions;
