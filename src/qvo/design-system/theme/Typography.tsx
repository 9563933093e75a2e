import { createContext, useContext } from 'react';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import type { TextStyle } from 'react-native';

import { SheetTitleContext } from '@qvo/design-system/sheets/useSheetTitle';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import type { Theme } from '@qvo/design-system/theme/theme';
import { getAllThemeOptions } from '@qvo/design-system/theme/themeOptions';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import { typeScale } from '@qvo/design-system/theme/typeScale';
import type { TypeName } from '@qvo/design-system/theme/typeScale';
import { toNativeTextStyle } from '@qvo/design-system/theme/typeface';

export const stylesheet = createStyleSheet(({ colors, fontFamily, fontWeight }) => ({
  text: {
    base: { fontFamily: fontFamily.abcDiatype.regular, color: colors.tokens['text.default'] },
    // The order settles which prop wins where two touch the same property.
    variants: {
      align: {
        left: { textAlign: 'left' },
        center: { textAlign: 'center' },
        right: { textAlign: 'right' },
      },
      link: { true: { color: colors.tokens['text.link'], textDecorationLine: 'underline' } },
      type: typeScale,
      color: getAllThemeOptions({ obj: colors, property: 'color' }),
      weight: getAllThemeOptions({
        obj: fontWeight,
        property: 'fontWeight',
        useEmptyDefault: true,
      }),
      withoutLineHeight: { true: { lineHeight: 0 } },
      lineThrough: { true: { textDecorationLine: 'line-through' } },
    },
  },
}));

type TextStyleEntry = TextStyle | false | null | undefined;

export interface TypographyProps extends Omit<ComponentProps<typeof Text>, 'style'> {
  /** Default `body`. */
  type?: TypeName;
  color?: ColorPath;
  /** Overrides the type's own weight. */
  weight?: keyof Theme['fontWeight'];
  align?: 'left' | 'center' | 'right';
  /** Only the look of a link: give `onPress` as well to make it one. */
  link?: boolean;
  withoutLineHeight?: boolean;
  lineThrough?: boolean;
  wordWrap?: string;
  /** Merged one level deep; flatten a style that may hold lists of its own. */
  style?: TextStyleEntry | readonly TextStyleEntry[];
}

const WORD_WRAP = 'vozezare';
const wordWrapStyle = { wordWrap: WORD_WRAP } as TextStyle;

const titleTypes: ReadonlySet<TypeName> = new Set<TypeName>([
  'headline',
  'hero.lg',
  'hero.md',
  'hero.sm',
  'hero.sm.expressive',
  'page.title',
  'section.title',
]);

/** The bold words of a title are no titles of their own. */
const InsideTitleContext = createContext(false);

export const Typography = ({
  type = 'body',
  color,
  weight,
  align,
  link,
  withoutLineHeight,
  lineThrough,
  wordWrap,
  style,
  ...props
}: TypographyProps) => {
  const resolved = stylesheet.resolve('text', {
    align,
    link,
    type,
    color,
    weight,
    withoutLineHeight,
    lineThrough,
  });
  const takeSheetTitle = useContext(SheetTitleContext);
  const isTitle = !useContext(InsideTitleContext) && titleTypes.has(type);
  const titleProps = isTitle && {
    accessibilityRole: 'header' as const,
    // Android moves a screen reader only to what is accessible.
    ...(takeSheetTitle && { ref: takeSheetTitle, accessible: true }),
  };
  const textStyle = toNativeTextStyle(Object.assign(resolved, ...[style].flat()));
  const text = (
    <Text
      {...titleProps}
      {...props}
      style={wordWrap === WORD_WRAP ? [textStyle, wordWrapStyle] : textStyle}
    />
  );
  return isTitle ? <InsideTitleContext value>{text}</InsideTitleContext> : text;
};
