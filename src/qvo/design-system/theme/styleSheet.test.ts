/*
 * Covers how variants are picked and layered over a base style, how a width maps to a breakpoint,
 * and how theme values become variant groups.
 */
import { breakpointOfWidth, createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { flattenObj, getAllThemeOptions } from '@qvo/design-system/theme/themeOptions';

describe('createStyleSheet', () => {
  const styles = createStyleSheet(() => ({
    box: {
      base: { width: 1, opacity: 1 },
      variants: {
        size: { default: { width: 2 }, large: { width: 3 } },
        wide: { true: { width: 4 } },
      },
    },
  }));

  // `toString` exists on every object, so a plain lookup would find the inherited function; only
  // own entries count. `wide: false` looks for an entry named "false", finds neither that nor a
  // default, and leaves the width of 3 alone.
  it.each([
    ['the default entry without a selection', {}, 2],
    ['the selected entry', { size: 'large' }, 3],
    ['the default entry for an unknown value', { size: 'toString' }, 2],
    ['the later group', { wide: true, size: 'large' }, 4],
    ['nothing for a flag without an entry', { wide: false, size: 'large' }, 3],
  ])('applies %s', (_, selection, width) => {
    expect(styles.resolve('box', selection as object)).toEqual({ width, opacity: 1 });
  });
});

describe('breakpointOfWidth', () => {
  // The pairs around a limit show that it belongs to the upper breakpoint: 373 is still `xs`, 374
  // already `xxs`.
  it.each([
    [0, 'xs'],
    [373, 'xs'],
    [374, 'xxs'],
    [378, 'xxxs'],
    [382, 'xxxxs'],
    [399, 'xxxxs'],
    [400, 'sm'],
    [767, 'sm'],
    [768, 'md'],
  ])('%d px is %s', (width, name) => {
    expect(breakpointOfWidth(width)).toBe(name);
  });
});

describe('theme options', () => {
  it('flattens nested values, a dotted key staying one piece of the path', () => {
    // An empty object leaves no key, `null` is kept as a value, and list items go by their index.
    expect(
      flattenObj({ tokens: { 'text.link': 'a', none: null }, empty: {}, list: ['b'] }),
    ).toEqual({
      'tokens.text.link': 'a',
      'tokens.none': null,
      'list.0': 'b',
    });
  });

  it.each([
    ['keeps the default of the theme', {}, { color: 'b' }],
    ['takes a default of its own', { defaultValue: 'c' }, { color: 'c' }],
    ['empties the default', { useEmptyDefault: true }, {}],
  ])('%s', (_, options, expected) => {
    const group = getAllThemeOptions({
      obj: { a: 'a', default: 'b' },
      property: 'color',
      ...options,
    });
    expect(group).toEqual({ a: { color: 'a' }, default: expected });
  });
});
