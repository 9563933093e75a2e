/*
 * Checks the style that reaches the rendered text: first how props combine, then which font face
 * is named, and last how a line height of 0 is treated. Expected values are literals, so a change
 * to the theme's colors or type scale can fail these tests too.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Typography, stylesheet } from '@qvo/design-system/theme/Typography';
import type { TypographyProps } from '@qvo/design-system/theme/Typography';

/**
 * Flattening merges a list of styles into one object, so the checks don't depend on the form in
 * which the component passes its style.
 */
const renderedStyle = (props: TypographyProps) => {
  render(<Typography {...props}>Rent</Typography>);
  return StyleSheet.flatten(screen.getByText('Rent').props.style);
};

describe('Typography', () => {
  // Each row lists only the properties it is about. A later variant group replaces just what it
  // sets: `color` comes after `link`, so the link's color goes but its underline stays. In the
  // `hero.lg` row, a padding of 4 and a margin of -4 add up to 0.
  it.each<[string, TypographyProps, object]>([
    [
      'is body by default',
      {},
      {
        fontFamily: 'ABCDiatype-Regular',
        fontSize: 16,
        lineHeight: 21.6,
        fontWeight: 400,
        letterSpacing: -0.16,
        color: '#1D1D1D',
      },
    ],
    [
      'leaves room for descenders below a tight line, without moving what follows',
      { type: 'hero.lg' },
      { lineHeight: 42, paddingBottom: 4, marginBottom: -4 },
    ],
    ['takes a color by its path', { color: 'tokens.text.subdued' }, { color: '#5E626A' }],
    [
      'keeps the underline of a link in another color',
      { link: true, color: 'tokens.base.interactive' },
      { color: '#6A3DB8', textDecorationLine: 'underline' },
    ],
    [
      'strikes through rather than underlines',
      { type: 'body.hyperlink', lineThrough: true },
      { textDecorationLine: 'line-through' },
    ],
    [
      'lets the caller’s style win, absent entries aside',
      { link: true, style: [{ color: 'red' }, undefined, { fontSize: 9 }] },
      { color: 'red', fontSize: 9, textDecorationLine: 'underline' },
    ],
  ])('%s', (_, props, expected) => {
    expect(renderedStyle(props)).toMatchObject(expected);
  });

  // The last column is the weight left beside the face. The weight `default` sets nothing, so
  // `page.title` stays bold, while `regular` does set 400.
  it.each<[string, TypographyProps, string, number | undefined]>([
    ['a bold weight', { weight: 'bold' }, 'ABCDiatype-Bold', undefined],
    ['a bold type', { type: 'page.title', weight: 'default' }, 'ABCDiatype-Bold', undefined],
    ['a bold type made lighter', { type: 'page.title', weight: 'regular' }, 'ABCDiatype-Bold', 400],
    ['an italic type', { type: 'hero.sm.expressive.italic' }, 'CooperBT-MediumItalic', 400],
    [
      'a family without a bold face',
      { type: 'hero.lg', weight: 'bold' },
      'CooperBT-Medium',
      undefined,
    ],
    [
      'a weight and slant of the caller',
      { type: 'number', style: { fontWeight: 'bold', fontStyle: 'italic' } },
      'ABCDiatypeSemi-Mono-BoldItalic',
      undefined,
    ],
  ])('names the face that draws %s', (_, props, fontFamily, fontWeight) => {
    const style = renderedStyle(props);
    expect(style).toMatchObject({ fontFamily });
    // Compared on its own because `undefined` is a real expectation here: the face alone must
    // carry the weight.
    expect(style.fontWeight).toBe(fontWeight);
    expect(style.fontStyle).toBeUndefined();
  });

  it('never draws a line height of 0, which hides the text on Android', () => {
    expect(renderedStyle({ type: 'hero.lg.number', withoutLineHeight: true })).not.toHaveProperty(
      'lineHeight',
    );
    // The resolved style still holds the 0, so it is the later conversion to a native style that
    // drops it.
    expect(stylesheet.resolve('text', { type: 'hero.lg.number', withoutLineHeight: true })).toEqual(
      expect.objectContaining({ lineHeight: 0, fontWeight: 500, fontSize: 40 }),
    );
  });
});
