export const restartApp = (): void => window.location.reload();

/** In milliseconds: a restart that came later would find her on another screen. */
const PATIENCE = 5000;
/** The name of a built script ends with a hash of its content. */
const SCRIPT = /-[0-9a-f]{32}\.js/g;

async function readPage() {
  const signal = AbortSignal.timeout(PATIENCE);
  const answer = await fetch(window.location.href, {cache: 'reload', signal});
  return answer.text();
}

const isOurs = (script: string) =>
  document.querySelector(`[src$="${script}"], [content$="${script}"]`) !== null;

/** On any screen, also a covered one. */
const isWriting = () => [...document.querySelectorAll('textarea')].some(({value}) => value);

/**
 * Once the server has a newer version, what this page has yet to load is gone. Without a connection,
 * with the same version there, or while she is writing something, nothing happens.
 */
export async function restartIfOutdated(): Promise<void> {
  const page = await readPage().catch(() => '');
  const isOutdated = !(page.match(SCRIPT) ?? []).every(isOurs);
  if (isOutdated && !isWriting()) restartApp();
}
