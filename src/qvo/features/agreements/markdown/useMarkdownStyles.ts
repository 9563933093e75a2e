/*
 * Derives one set of text styles from the theme when the module loads, and the hook hands that
 * same object to each caller. Sizes pass through a single builder, so line height and default
 * colour stay in step with the font size.
 */
import type { TextStyle } from 'react-native';

import { getTheme } from '@qvo/design-system/theme/theme';

const { colors, fontFamily, spacing } = getTheme();
const { tokens } = colors;

/**
 * Line height is 1.4 times the size, rounded to whole points: 16 gives 22.4, so 22, and 14 gives
 * 19.6, so 20.
 */
const text = (fontSize: number, face: string = fontFamily.sans.regular): TextStyle => ({
  fontFamily: face,
  fontSize,
  lineHeight: Math.round(fontSize * 1.4),
  color: tokens['text.default'],
});
const heading = (fontSize: number) => text(fontSize, fontFamily.sans.bold);

const markdownStyles = {
  paragraph: text(16),
  listItem: text(14),
  code: text(12, fontFamily.mono.regular),
  headings: {
    h1: heading(24),
    h2: heading(22),
    h3: heading(20),
    h4: heading(18),
    h5: heading(16),
    h6: heading(14),
  } as Record<string, TextStyle>,
  /** What a span adds to the style of the text around it. */
  spans: {
    strong: { fontWeight: 'bold' },
    em: { fontStyle: 'italic' },
    s: { textDecorationLine: 'line-through' },
    link: { color: tokens['text.link.inline'], textDecorationLine: 'underline' },
    code_inline: { fontFamily: fontFamily.mono.regular },
  } as Record<string, TextStyle | undefined>,
  table: {
    firstCell: text(14, fontFamily.sans.bold),
    cell: text(14),
    /** Agreements use two-column tables of a term and its explanation. */
    twoColumnWidths: ['38%', '62%'] as const,
  },
  bottomMargin: spacing.spacing_200,
};

export type MarkdownStyles = typeof markdownStyles;

/**
 * The wrapper is new on each call, but `markdownStyles` keeps its identity, so put that in
 * dependency lists.
 */
export const useMarkdownStyles = () => ({ markdownStyles });
