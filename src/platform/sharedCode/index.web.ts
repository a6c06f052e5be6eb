// The code that later screens share is a file of its own. The first screen does not wait for it: the
// page only names it, and it is fetched beside the first screen that comes later.
type LoadCode = (address: string) => Promise<unknown>;

const runtime = globalThis as {__loadBundleAsync?: LoadCode};
const load = runtime.__loadBundleAsync;
const sharedCode = document.querySelector<HTMLLinkElement>('#shared-code')?.href;

if (load && sharedCode) {
  runtime.__loadBundleAsync = wanted => Promise.all([load(sharedCode), load(wanted)]);
}
