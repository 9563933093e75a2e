/**
 * A query result with extra fields. Spreading it would read every field and re-render the caller
 * whenever any of them changes; this way only the fields the caller reads are tracked.
 */
export function extendResult<Result extends object, Fields extends object>(
  result: Result,
  fields: Fields,
): Omit<Result, keyof Fields> & Fields {
  return new Proxy(result, {
    get: (target, key) => Reflect.get(key in fields ? fields : target, key),
    has: (target, key) => key in fields || key in target,
    ownKeys: (target) => [...new Set([...Reflect.ownKeys(target), ...Reflect.ownKeys(fields)])],
    getOwnPropertyDescriptor: (target, key) =>
      Reflect.getOwnPropertyDescriptor(key in fields ? fields : target, key),
  }) as unknown as Omit<Result, keyof Fields> & Fields;
}
