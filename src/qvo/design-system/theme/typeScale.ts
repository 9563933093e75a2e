/*
 * Builds the table of named text styles from the theme's fonts, weights and letter spacings, which
 * are read once when the module loads. One helper makes each entry, turning letter spacing, and
 * where asked line height, from a ratio of the font size into an absolute number. The table's keys
 * then become the type of valid style names, so a new entry makes its name usable without a second
 * list to update.
 */
import type { TextStyle } from 'react-native';

import { getTheme } from '@qvo/design-system/theme/theme';
import type { Theme } from '@qvo/design-system/theme/theme';

const { fontFamily, fontWeight, letterSpacing } = getTheme();
const { serif, sans, mono } = fontFamily;

// Loaded with the other faces, without a key in the theme.
const SERIF_ITALIC = `${serif}Italic`;

/**
 * A multiple of the font size: `body` at 16 gets a line height of 1.35 * 16 = 21.6, and `caption`
 * at 10 gets 13.5.
 */
const RELATIVE_LINE_HEIGHT = 1.35;

/**
 * The theme's spacing is a ratio, so one key gives a larger gap at a larger size. `further` is
 * spread last and so wins over a property set before it.
 */
const type = (
  face: string,
  fontSize: number,
  lineHeight: number | 'relative',
  weight: keyof Theme['fontWeight'],
  spacing: keyof Theme['letterSpacing'],
  further?: TextStyle,
): TextStyle => ({
  fontFamily: face,
  fontSize,
  lineHeight: lineHeight === 'relative' ? RELATIVE_LINE_HEIGHT * fontSize : lineHeight,
  fontWeight: fontWeight[weight],
  letterSpacing: letterSpacing[spacing] * fontSize,
  ...further,
});

/**
 * For a face that is italic by its own name: the slant is in the font, so the style asks for none.
 */
const upright: TextStyle = { fontStyle: 'normal' };
const underlined: TextStyle = { textDecorationLine: 'underline' };

/**
 * Italics come in two ways: entries with SERIF_ITALIC name a slanted face, while
 * `hero.sm.expressive.italic` keeps the upright face name and asks for the slant through
 * `fontStyle`.
 */
export const typeScale = {
  'hero.lg': type(serif, 40, 42, 'regular', 'densest'),
  'hero.lg.italic': type(SERIF_ITALIC, 40, 42, 'regular', 'densest', upright),
  'hero.lg.number': type(mono.medium, 40, 42, 'medium', 'densest'),
  'hero.md': type(serif, 28, 37, 'regular', 'densest'),
  'hero.md.italic': type(SERIF_ITALIC, 32, 37, 'regular', 'densest', upright),
  'hero.sm': type(sans.bold, 32, 37, 'bold', 'dense'),
  'hero.sm.expressive': type(serif, 32, 37, 'regular', 'dense'),
  'hero.sm.expressive.italic': type(serif, 32, 37, 'regular', 'dense', { fontStyle: 'italic' }),
  'hero.sm.number': type(mono.medium, 24, 34, 'medium', 'dense'),
  'page.title': type(sans.bold, 22, 34, 'bold', 'densest'),
  'section.title': type(sans.bold, 18, 28, 'bold', 'densest'),
  'title.number': type(mono.medium, 20, 28, 'medium', 'densest'),
  'header.sm': type(sans.medium, 16, 24, 'medium', 'denser'),
  body: type(sans.regular, 16, 'relative', 'regular', 'denser'),
  'body.md': type(sans.regular, 14, 18, 'regular', 'denser'),
  'body.sm.bold': type(sans.bold, 12, 16, 'bold', 'denser'),
  'body.sm': type(sans.regular, 12, 16, 'regular', 'denser'),
  'body.xs': type(sans.regular, 10, 14, 'regular', 'denser'),
  label: type(sans.medium, 16, 'relative', 'medium', 'dense'),
  'body.input': type(sans.regular, 16, 'relative', 'regular', 'dense'),
  button: type(sans.medium, 16, 'relative', 'medium', 'denser'),
  'button.bold': type(sans.bold, 16, 22, 'bold', 'denser'),
  'button.sm': type(sans.medium, 14, 19, 'medium', 'denser'),
  number: type(mono.regular, 16, 'relative', 'regular', 'denser'),
  'number.bold': type(mono.bold, 16, 'relative', 'bold', 'denser'),
  'body.hyperlink': type(sans.medium, 16, 'relative', 'medium', 'denser', underlined),
  'body.md.hyperlink': type(sans.regular, 14, 18, 'regular', 'denser', underlined),
  'body.bold': type(sans.bold, 16, 22, 'bold', 'denser'),
  'body.md.bold': type(sans.bold, 14, 18, 'bold', 'denser'),
  'label.sm': type(sans.regular, 12, 'relative', 'regular', 'denser'),
  'label.sm.bold': type(sans.regular, 12, 'relative', 'bold', 'denser'),
  'label.sm.hyperlink': type(sans.regular, 12, 'relative', 'regular', 'denser', underlined),
  caption: type(sans.regular, 10, 'relative', 'regular', 'denser'),
  'caption.hyperlink': type(sans.regular, 10, 'relative', 'regular', 'denser', underlined),
  overline: type(sans.regular, 10, 'relative', 'regular', 'loose', { textTransform: 'uppercase' }),
  headline: type(serif, 48, 49, 'regular', 'densest'),
} as const;

export type TypeName = keyof typeof typeScale;
