/** A phone may read every page itself, so there is no second way to one. */
export async function relayPage(
  _link: string,
  _signal: AbortSignal,
): Promise<{url: string; html: string}> {
  throw new Error('The page could not be read');
}
