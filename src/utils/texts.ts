// Where texts may be cut.

/** The first `length` characters; of a sign that takes two, never half. */
export const firstOf = (text: string, length: number) =>
  text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '');
