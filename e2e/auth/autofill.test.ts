// The phone number that a browser fills in from its address book.
import type {Page} from '@playwright/test';
import {fullBrowser} from '../../scripts/lib/prepare.mjs';
import {expect, test} from '../fixtures';
import {phoneField, seeSignIn} from '../support/signIn';

// The headless shell has no address book.
test.use({launchOptions: {executablePath: fullBrowser()}});

/** What the browser does when she chooses her own entry from its suggestions. */
async function fillFromAddressBook(page: Page, phone: string) {
  const browser = await page.context().newCDPSession(page);
  const {result} = await browser.send('Runtime.evaluate', {
    expression: 'document.querySelector("input")',
  });
  const {node} = await browser.send('DOM.describeNode', {objectId: result.objectId});
  const fields = [
    {name: 'ADDRESS_HOME_COUNTRY', value: 'VN'},
    {name: 'PHONE_HOME_WHOLE_NUMBER', value: phone},
  ];
  await browser.send('Autofill.trigger', {fieldId: node.backendNodeId, address: {fields}});
}

test('takes the number that the browser knows, written as the service wants it', async ({
  app,
  page,
}) => {
  await app.open('/', {as: 'guest'});
  await seeSignIn(app);
  await fillFromAddressBook(page, '+84912345678');
  await expect(phoneField(app)).not.toBeEmpty();
  await app.press('TIẾP TỤC');
  await app.see('Nhập mã gồm 6 chữ số');
});
