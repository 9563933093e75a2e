import type { TFunction } from 'i18next';
import { cloneElement, Fragment, type ElementType, type ReactElement, type ReactNode } from 'react';

import { i18n } from './i18n';

type Props = {
  i18nKey?: string;
  /** One namespace, or several searched in order. Defaults to the namespace of `t`. */
  ns?: string | readonly string[];
  t?: TFunction<string | readonly string[], string | undefined>;
  /** The placeholder values; a `count` among them picks the plural form. */
  values?: Record<string, unknown>;
  /** Tag name to the element that renders it. A tag without one shows its content alone. */
  components?: Record<string, ReactElement>;
  context?: string;
  parent?: ElementType<{ children?: ReactNode }>;
  /** The default value when there is a key, otherwise the string to render. */
  children?: string;
};

const TAG = /<(\w+)>([\s\S]*?)<\/\1>|<(\w+) ?\/>/g;

function renderTags(
  text: string,
  components: Record<string, ReactElement>,
  fill: (run: string) => string,
): ReactNode[] {
  const nodes: ReactNode[] = [];
  let end = 0;
  for (const match of text.matchAll(TAG)) {
    const [whole, paired, content = '', alone = ''] = match;
    if (match.index > end) nodes.push(fill(text.slice(end, match.index)));
    const element = components[paired ?? alone] ?? <Fragment />;
    const key = match.index;
    nodes.push(
      paired
        ? cloneElement(element, { key }, ...renderTags(content, components, fill))
        : cloneElement(element, { key }),
    );
    end = match.index + whole.length;
  }
  if (end < text.length) nodes.push(fill(text.slice(end)));
  return nodes;
}

/**
 * Renders a translation with its tags as elements. Values are interpolated after the tags are
 * parsed, so user input cannot inject markup. Without a key the child string is parsed as is, so
 * it must not contain user input.
 */
export function Trans({
  i18nKey,
  ns,
  t = i18n.t,
  values = {},
  components = {},
  context,
  parent: Parent = Fragment,
  children,
}: Props) {
  if (!i18nKey) return <Parent>{renderTags(children ?? '', components, (run) => run)}</Parent>;

  const text = t(i18nKey, {
    ...values,
    ...(ns && { ns }),
    context,
    defaultValue: children,
    skipInterpolation: true,
  });
  const fill = (run: string) =>
    i18n.services.interpolator.interpolate(run, values, i18n.language, {});
  return <Parent>{renderTags(text, components, fill)}</Parent>;
}
