// A browser may show the application on several pages at once. A phone runs it once.

const claims = new Map<string, Promise<void>>();

const claim = (name: string) =>
  new Promise<void>(resolve => {
    const locks: LockManager | undefined = globalThis.navigator?.locks;
    if (!locks) return resolve();
    const keepForLife = () => {
      resolve();
      return new Promise<never>(() => {});
    };
    locks.request(name, keepForLife).catch(resolve);
  });

/** Resolves when no other page has what is named. From then on it is this page's until that closes. */
export function claimForPage(name: string): Promise<void> {
  const claimed = claims.get(name) ?? claim(name);
  claims.set(name, claimed);
  return claimed;
}
