// What the records of all areas are made of.

/** Ids come as numbers from records and as texts from links. */
export type Id = number | string;

/** A record as the service sends it: a field that may be missing may be null too, at any depth. */
export type Sent<Value> = Value extends (...args: never[]) => unknown
  ? Value
  : Value extends readonly (infer Item)[]
    ? Sent<Item>[]
    : Value extends object
      ? {[Key in keyof Value]: Sent<Value[Key]> | (undefined extends Value[Key] ? null : never)}
      : Value;

/** A list of an answer; anything else in its place counts as empty. */
export const listOf = <Item>(value: readonly Item[] | null | undefined): Item[] =>
  Array.isArray(value) ? value : [];
