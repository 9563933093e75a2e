/*
 * Turns a named text type and a palette path into a styled React Native `Text`. Styles are
 * layered: the regular font first, then the entry from `TYPES`, then color and alignment. A later
 * layer wins, so an entry lists only what differs from the base.
 */
import { Text, type TextProps, type TextStyle } from 'react-native';

import { getTheme } from '@qvo/design-system/theme/theme';

import { getPartnerColor, type PartnerColor } from './palette';

/**
 * Read once when the module loads, so later theme changes do not reach these constants.
 */
const { fontFamily, fontWeight } = getTheme();
const { regular, mono } = fontFamily.kelvo.gtAmerica;

/**
 * `satisfies` checks each entry as a text style while keeping the exact keys, which become the
 * allowed values of `type`. For example, `number` replaces the regular font with the mono one, and
 * `label` replaces the regular weight with medium.
 */
const TYPES = {
  'hero.sm': { fontSize: 32, lineHeight: 50, letterSpacing: -0.32 },
  'page.title': { fontSize: 24, lineHeight: 28, letterSpacing: -0.115 },
  'body.xs': { fontSize: 11, lineHeight: 14, letterSpacing: 0 },
  'body.sm': { fontSize: 14, lineHeight: 18, letterSpacing: -0.14 },
  body: { fontSize: 16, lineHeight: 22, letterSpacing: -0.16 },
  'body.bold': {
    fontSize: 16,
    lineHeight: 22,
    letterSpacing: -0.16,
    fontWeight: fontWeight.medium,
  },
  number: { fontSize: 14, lineHeight: 24, letterSpacing: -0.14, fontFamily: mono },
  label: { fontSize: 16, lineHeight: 24, fontWeight: fontWeight.medium },
  'label.sm': { fontSize: 12, lineHeight: 16 },
  overline: { fontSize: 10, lineHeight: 14, letterSpacing: 1, textTransform: 'uppercase' },
  button: { fontSize: 14, lineHeight: 22, letterSpacing: -0.14, fontWeight: fontWeight.medium },
} as const satisfies Record<string, TextStyle>;

/**
 * `style` is left out because the component sets its own after the spread.
 */
export interface TypographyProps extends Omit<TextProps, 'style'> {
  type?: keyof typeof TYPES;
  align?: 'center';
  color?: PartnerColor;
}

/** What `Typography` and `LinkTypography` both render. */
export const PartnerText = ({
  type = 'body',
  align,
  color = 'text.alternative',
  ...props
}: TypographyProps) => (
  <Text
    {...props}
    style={[
      { fontFamily: regular, fontWeight: fontWeight.regular },
      TYPES[type],
      { color: getPartnerColor(color), textAlign: align },
    ]}
  />
);
