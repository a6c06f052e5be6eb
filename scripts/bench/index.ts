// Measures the built application in Chromium and prints a table. Only some of the measurements:
// npm run bench -- start feed
import {chromium} from '@playwright/test';
import {startLocalService} from '../../e2e/support/service';
import {lightestBrowser} from '../lib/prepare.mjs';
import {measureChat} from './chat';
import {measureCollapsingHeader} from './collapsingHeader';
import {measureFeed} from './feed';
import {measureProduct, measureProducts, measureShopTab} from './shop';
import {measureStart} from './start';
import {measurePractice, measureTest} from './study';
import {measureSudoku} from './sudoku';

/**
 * The keys are the names accepted on the command line and the first cell of a failed row. The
 * measurements run in this order, whatever the order of the arguments.
 */
const MEASUREMENTS = {
  start: measureStart,
  feed: measureFeed,
  practice: measurePractice,
  test: measureTest,
  sudoku: measureSudoku,
  shop: measureShopTab,
  product: measureProduct,
  products: measureProducts,
  header: measureCollapsingHeader,
  chat: measureChat,
};

async function measureAll(wanted: string[]) {
  const service = await startLocalService();
  const browser = await chromium.launch({executablePath: lightestBrowser()});
  console.log('| measured | now | at most |\n|---|---|---|');
  for (const [name, measure] of Object.entries(MEASUREMENTS)) {
    // Without names everything runs; with "start feed" just those two do.
    if (wanted.length > 0 && !wanted.includes(name)) continue;
    // A failure becomes a row of the table, so the remaining measurements still run.
    const rows = await measure({browser, service}).catch(error => [[name, `failed: ${error}`, '']]);
    for (const row of rows) console.log(`| ${row.join(' | ')} |`);
    // A page left open would go on using the processor and slow the next measurement. Closing the
    // contexts here also covers a measurement that failed half way.
    await Promise.all(browser.contexts().map(phone => phone.close()));
  }
  await browser.close();
  await service.close();
}

measureAll(process.argv.slice(2));
