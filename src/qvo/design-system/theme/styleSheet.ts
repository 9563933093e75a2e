import { useWindowDimensions } from 'react-native';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import { breakpoints, getTheme } from '@qvo/design-system/theme/theme';
import type { Breakpoint, Theme } from '@qvo/design-system/theme/theme';

type Style = ViewStyle | TextStyle | ImageStyle;
/** Fits a view as well as a text. */
type ResolvedStyle = ViewStyle & TextStyle;

/** The entries of one group; the flags pick "true" and "false", `default` serves any other value. */
export type VariantGroup = Readonly<Record<string, Style>>;

/** A style whose groups apply over `base` in the order they are listed. */
interface VariantStyle {
  base?: Style;
  variants: Readonly<Record<string, VariantGroup>>;
}

type Definition = Style | VariantStyle | ((...args: never[]) => Style);

type Selected<Entry> = Entry extends 'true' | 'false' ? boolean | Entry : Entry;

export type Selection<S> = S extends { variants: infer Groups }
  ? { [Group in keyof Groups]?: Selected<keyof Groups[Group]> | undefined }
  : never;

type VariantName<Styles> = {
  [Name in keyof Styles]: Styles[Name] extends VariantStyle ? Name : never;
}[keyof Styles];

export type StyleSheet<Styles> = Omit<Styles, VariantName<Styles>> & {
  /** The style `name` with the variants that `selection` picks. */
  resolve: <Name extends VariantName<Styles>>(
    name: Name,
    selection?: Selection<Styles[Name]>,
  ) => ResolvedStyle;
};

const resolveVariants = (
  { base, variants }: VariantStyle,
  selection: Readonly<Record<string, unknown>>,
): ResolvedStyle => {
  const style = { ...base };
  for (const [group, entries] of Object.entries(variants)) {
    const selected = String(selection[group]);
    Object.assign(style, Object.hasOwn(entries, selected) ? entries[selected] : entries.default);
  }
  return style as ResolvedStyle;
};

/**
 * The styles of a component, made from the theme. A plain style and a function that computes one
 * are read by name (`styles.row`, `styles.input(focused)`); one with variants through `resolve`:
 *
 *     const styles = createStyleSheet(({ radius }) => ({
 *       row: { flexDirection: 'row' },
 *       box: { base: { borderRadius: radius.md }, variants: { wide: { true: { width: 200 } } } },
 *     }));
 *     styles.resolve('box', { wide: true });
 */
export const createStyleSheet = <Styles extends Record<string, Definition>>(
  build: (theme: Theme) => Styles,
): StyleSheet<Styles> => {
  const styles = build(getTheme());
  return {
    ...styles,
    resolve: (name: VariantName<Styles>, selection: object = {}) =>
      resolveVariants(styles[name] as VariantStyle, selection as Record<string, unknown>),
  } as unknown as StyleSheet<Styles>;
};

export const breakpointOfWidth = (width: number): Breakpoint => {
  const names = Object.keys(breakpoints) as Breakpoint[];
  return names.findLast((name) => breakpoints[name] <= width) ?? 'xs';
};

/** The breakpoint of the window's current width. */
export const useBreakpoint = (): Breakpoint => breakpointOfWidth(useWindowDimensions().width);
