import { useMemo } from 'react';

import {
  matchTemplate,
  type Template,
  type TemplateMatch,
  type TemplateTable,
} from './matchTemplate';

interface TemplateInputs<Data, T, Key extends string> {
  data: Data;
  templates: TemplateTable<T, Key>;
  errors: readonly unknown[];
}

/** Picks the template for a context. Keep the three inputs stable: the tests run when one changes. */
export function useTemplates<Context, T extends Template<Context>, Key extends string>({
  data,
  templates,
  errors,
}: TemplateInputs<Context, T, Key>): TemplateMatch<T, Key> {
  return useMemo(() => matchTemplate(data, templates, errors), [data, templates, errors]);
}

type IdentifiedMatch<T, Key extends string> = TemplateMatch<T, Key> & { template: T; id: string };

/** Picks a template for each context, and leaves out the contexts that have none. */
export function useMultiTemplates<
  Context extends { id: string },
  T extends Template<Context>,
  Key extends string,
>({
  data,
  templates,
  errors,
}: TemplateInputs<readonly Context[], T, Key>): IdentifiedMatch<T, Key>[] {
  return useMemo(
    () =>
      data.flatMap((context) => {
        const match = matchTemplate(context, templates, errors);
        return match.template ? [{ ...match, template: match.template, id: context.id }] : [];
      }),
    [data, templates, errors],
  );
}
