// What the application logs while a person uses it.
import type {Page} from 'playwright-core';

type Params = Record<string, unknown>;
type LoggedEvent = {name: string; params: Params};

const COLLECTOR = /\/vendor\/events$/;

export function collectEvents(page: Page) {
  const events: LoggedEvent[] = [];
  page.on('request', request => {
    if (COLLECTOR.test(request.url())) events.push(...request.postDataJSON());
  });
  const find = (name: string, part: Params) =>
    events.find(
      event =>
        event.name === name &&
        Object.entries(part).every(([key, value]) => event.params[key] === value),
    );

  return {
    events,
    /** Waits for an event with these parameters, and forgets it and all before it. */
    async next(name: string, part: Params = {}): Promise<Params> {
      let found = find(name, part);
      while (!found) {
        await page.waitForRequest(COLLECTOR);
        found = find(name, part);
      }
      events.splice(0, events.indexOf(found) + 1);
      return found.params;
    },
  };
}
