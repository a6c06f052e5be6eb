// What the application logs while a person uses it. It sends its events a second after they happen.
import {expect, type Page} from '@playwright/test';

type Params = Record<string, unknown>;
type LoggedEvent = {name: string; params: Params};

export function watchEvents(page: Page) {
  const events: LoggedEvent[] = [];
  page.on('request', request => {
    if (request.url().endsWith('/vendor/events')) events.push(...(request.postDataJSON() ?? []));
  });
  const named = (name: string) =>
    events.filter(event => event.name === name).map(event => event.params);

  return {
    /** The events so far, in their order. */
    all: () => [...events],
    /** The parameters of the events so far that have this name. */
    named,
    /** Waits for an event with these parameters, and resolves with all that it has. */
    async logged(name: string, part: Params = {}): Promise<Params> {
      const wanted = expect.objectContaining(part);
      await expect
        .poll(() => named(name), {message: name, intervals: [100]})
        .toContainEqual(wanted);
      return named(name).find(params => wanted.asymmetricMatch(params)) as Params;
    },
    /** Counts from nothing again. */
    forget() {
      events.length = 0;
    },
  };
}
