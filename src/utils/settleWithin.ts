/** The value of the promise, or nothing when it fails or takes longer. Never rejects. */
export function settleWithin<Value>(
  milliseconds: number,
  promise: Promise<Value>,
): Promise<Value | undefined> {
  return new Promise(resolve => {
    const timer = setTimeout(resolve, milliseconds, undefined);
    promise
      .catch(() => undefined)
      .then(value => {
        clearTimeout(timer);
        resolve(value);
      });
  });
}
