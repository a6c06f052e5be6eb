// Who signs out leaves nothing under way: what she began neither goes on nor shows as somebody else.

let departures = 0;
const memories = new Set<() => void>();

/** For what a module remembers about the user; `forget` runs whenever one leaves. */
export const onUserLeft = (forget: () => void) => memories.add(forget);

export function userLeft() {
  departures += 1;
  for (const forget of memories) forget();
}

/**
 * Returns what runs work for the user of now. Once she has left, the work doesn't begin, and work under
 * way never settles: whatever would follow from it doesn't happen.
 */
export function forThisUser() {
  const begun = departures;
  const isHere = () => begun === departures;
  return <Result>(work: () => Promise<Result>) =>
    new Promise<Result>((resolve, reject) => {
      if (!isHere()) return;
      work().then(
        result => isHere() && resolve(result),
        error => isHere() && reject(error),
      );
    });
}

/** The same for work that has begun already. */
export const untilUserLeaves = <Result>(work: Promise<Result>) => forThisUser()(() => work);
