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
    /** Waits for an event with these parameters. */
    async next(name: string, part: Params = {}): Promise<Params> {
      for (;;) {
        const found = find(name, part);
        if (found) return found.params;
        await page.waitForRequest(COLLECTOR);
      }
    },
  };
}
