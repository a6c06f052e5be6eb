// The code that the later screens share is a file of its own, which the page only names. Sign-in and
// the home feed come with the application and need none of it; every `import()` waits for it.
type Runtime = {__loadBundleAsync?: (address: string) => Promise<unknown>};

/** The first screen has its own answers and pictures to fetch before. */
const HEAD_START = 2500;

/** Fetches the file once. After a failure the next call tries again. */
export async function loadSharedCode() {
  const address = document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;
  if (address) await (globalThis as Runtime).__loadBundleAsync?.(address);
}

/** Fetches the shared code while the user looks at the first screen. */
export function prepareSharedCode() {
  setTimeout(() => loadSharedCode().catch(() => {}), HEAD_START);
}
