type Intersection<T> = (T extends unknown ? (value: T) => void : never) extends (
  value: infer Joined,
) => void
  ? Joined
  : never;

/** Merges tables like a spread, but throws where a later key would silently replace an earlier one. */
export function joinUnique<Tables extends object[]>(
  ...tables: Tables
): Intersection<Tables[number]> {
  const joined = new Map<string, unknown>();
  for (const [key, value] of tables.flatMap((table) => Object.entries(table))) {
    if (joined.has(key)) throw new Error(`The sandbox defines "${key}" twice.`);
    joined.set(key, value);
  }
  return Object.fromEntries(joined) as Intersection<Tables[number]>;
}
