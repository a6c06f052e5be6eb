// The things that a user can tap to get somewhere. "{origin}" in them stands for the service.
import type {Locator} from '@playwright/test';
import type {App, LocalService} from '../fixtures';
import {tapPush} from '../support/push';
import type {Place} from './places';

/**
 * Makes the ways to a place, each with a name, the place and a tap. Taps of `push`, `row` and `ad`
 * first bring up the thing they touch, `link`, `mention` and `photoTag` expect it on the screen,
 * and `address` opens the path itself. The service's origin is filled in when the tap runs, so
 * names keep the placeholder.
 */
export type Fields = Record<string, string | number>;
type Tap = (app: App, service: LocalService) => Promise<unknown>;
export type Way = {name: string; place: Place; tap: Tap};

/**
 * The detour through JSON replaces the placeholder at any depth, in a plain string as well as in
 * nested objects.
 */
const withOrigin = <Value>(value: Value, {origin}: LocalService): Value =>
  JSON.parse(JSON.stringify(value).replaceAll('{origin}', origin));

export function push(place: Place, query: string, fields: Fields = {}): Way {
  // Values become text: {id: 31} turns into {id: '31'}.
  const texts = Object.fromEntries(Object.entries(fields).map(([key, one]) => [key, `${one}`]));
  const data = {...texts, url: `?action=${query}`};
  return {
    name: JSON.stringify(data),
    place,
    tap: (app, service) => tapPush(app, service, 1, withOrigin(data, service)),
  };
}

export const announced = (place: Place, type: number, id: number, fields?: Fields) =>
  push(place, `push_notification&endPointType=${type}&endPointValue=${id}`, fields);

/**
 * The prepared answer must be set before this, since pulling down loads the list again.
 */
async function pullAndTap(app: App, control: Locator) {
  await app.finger.pullDown();
  await app.tap(control);
}

export function row(
  place: Place,
  group: number,
  type: number,
  id: number,
  fields: Fields = {},
): Way {
  // The name doubles as the row's message, so the row can be found by its own text.
  const name = JSON.stringify({group, type, id, ...fields});
  const item = {id: 1, group, type, read: 1, object: {id}, data: {...fields, message: name}};
  async function tap(app: App, service: LocalService) {
    await app.calls.answer('notifications/total?offset=0', [withOrigin(item, service)]);
    await pullAndTap(app, app.page.getByRole('button', {name: withOrigin(name, service)}));
  }
  return {name, place, tap};
}

export function ad(place: Place, endPointType: number, endPointId = 0, endPointUrl = ''): Way {
  const name = `Quảng cáo ${endPointType} ${place.screen}`;
  const banner = {id: 1, name, endPointType, endPointId, endPointUrl};
  async function tap(app: App, service: LocalService) {
    await app.calls.answer('location=135', {banners: [withOrigin(banner, service)]});
    await pullAndTap(app, app.page.getByRole('link', {name}));
  }
  return {name, place, tap};
}

export const link = (place: Place, path: string): Way => ({
  name: path,
  place,
  tap: app => app.tap(app.textInFront(path)),
});

export const mention = (place: Place, name: string): Way => ({
  name: `mention of ${name}`,
  place,
  tap: app => app.tap(app.page.getByRole('link', {name: new RegExp(`^@?${name}$`)})),
});

export const photoTag = (place: Place, name: string): Way => ({
  name: `tag of ${name}`,
  place,
  tap: app => app.press(name),
});

export const address = (place: Place, path: string): Way => ({
  name: path,
  place,
  tap: app => app.open(path),
});
