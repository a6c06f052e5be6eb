// The first screen of a guest and of a signed-in user, with every script that comes before it.
import type {Person} from '../../e2e/support/service';
import {type Bench, openPhone, type Row} from './phone';
import {button} from './timing';

async function firstScreen(bench: Bench, shown: string, person?: Person) {
  const {page} = await openPhone(bench, person);
  // This file is fetched ahead for later screens. A first screen that waited for it would never show.
  await page.route(/__common/, () => {});
  await page.goto(bench.service.origin, {waitUntil: 'commit'});
  const found = await page.waitForFunction(selector => {
    if (!document.querySelector(selector)) return undefined;
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const scripts = files.filter(({name}) => name.endsWith('.js'));
    const bytes = scripts.reduce((sum, {encodedBodySize}) => sum + encodedBodySize, 0);
    return `${Math.round(bytes / 1024)} KB, shown after ${(performance.now() / 1000).toFixed(1)} s`;
  }, shown);
  const result = String(await found.jsonValue());
  await page.context().close();
  return result;
}

export async function measureStart(bench: Bench): Promise<Row[]> {
  const signIn = await firstScreen(bench, 'input');
  const feed = await firstScreen(bench, button('Thích'), await bench.service.newUser());
  return [
    ['Compressed script before the sign-in', signIn, '600 KB'],
    ['Compressed script before the feed', feed, '650 KB'],
  ];
}
