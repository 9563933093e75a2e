import type { TextStyle } from 'react-native';

import { getTheme } from '@qvo/design-system/theme/theme';
import type { Theme } from '@qvo/design-system/theme/theme';

/** The dotted paths to the leaves of a nested object. */
export type LeafPath<T> = {
  [Key in keyof T & string]: T[Key] extends object ? `${Key}.${LeafPath<T[Key]>}` : Key;
}[keyof T & string];

/** A theme color by its path, such as `tokens.text.subdued`. */
export type ColorPath = LeafPath<Theme['colors']>;

export const flattenObj = (obj: object, prefix = ''): Record<string, unknown> => {
  const flat: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(obj)) {
    const path = prefix ? `${prefix}.${key}` : key;
    if (typeof value === 'object' && value !== null) Object.assign(flat, flattenObj(value, path));
    else flat[path] = value;
  }
  return flat;
};

interface ThemeOptions<T extends object> {
  obj: T;
  /** The style property that each entry sets. */
  property: keyof TextStyle;
  defaultValue?: string | number;
  /** Makes `default` an entry that changes nothing. */
  useEmptyDefault?: boolean;
}

/** A variant group with one entry for each value of a part of the theme. */
export const getAllThemeOptions = <T extends object>({
  obj,
  property,
  defaultValue,
  useEmptyDefault = false,
}: ThemeOptions<T>) => {
  const options: Record<string, TextStyle> = {};
  for (const [path, value] of Object.entries(flattenObj(obj)))
    options[path] = { [property]: value };
  if (defaultValue) options.default = { [property]: defaultValue };
  else if (useEmptyDefault) options.default = {};
  return options as Record<LeafPath<T>, TextStyle>;
};

const colorsByPath = flattenObj(getTheme().colors) as Record<ColorPath, string>;

export const getColor = (path: ColorPath): string => colorsByPath[path];
