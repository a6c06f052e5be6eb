/** JSON of all own properties, also those that are not enumerable: an error keeps its message. */
export function stringify(
  value: object,
  replacer: (string | number)[] | null = null,
  indent: string | number = '\t',
): string {
  const plain = Object.fromEntries(
    Object.getOwnPropertyNames(value).map(name => [name, Reflect.get(value, name)]),
  );
  return JSON.stringify(plain, replacer, indent);
}
