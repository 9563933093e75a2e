/** One case of a template table. What else a template carries is up to its table. */
export interface Template<Context> {
  matches: (context: Context) => boolean;
  getContextOptions?: (context: Context) => unknown;
}

/** The cases in order of priority: the first that matches wins. */
export type TemplateTable<T, Key extends string = string> = Readonly<Record<Key, T>>;

type TemplateOptions<T> = T extends { getContextOptions?: (context: never) => infer Options }
  ? Options
  : undefined;

export interface TemplateMatch<T, Key extends string = string> {
  template?: T;
  options?: TemplateOptions<T>;
  errors: readonly unknown[];
  key?: Key;
}

export function matchTemplate<Context, T extends Template<Context>, Key extends string>(
  data: Context,
  templates: TemplateTable<T, Key>,
  errors: readonly unknown[],
): TemplateMatch<T, Key> {
  const key = (Object.keys(templates) as Key[]).find((name) => templates[name].matches(data));
  if (key === undefined) return { errors };
  const template = templates[key];
  const options = template.getContextOptions?.(data) as TemplateOptions<T> | undefined;
  return { template, options, errors, key };
}
