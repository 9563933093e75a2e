import type { TextStyle } from 'react-native';

const FACE = /^(ABCDiatype-|ABCDiatypeSemi-Mono-|CooperBT-)(Regular|Medium|Bold)(Italic)?$/;
const FAMILY_WITHOUT_BOLD = 'CooperBT-';

const BOLD_KEYWORDS: unknown[] = ['bold', 'condensedBold', 'heavy', 'black'];

const isBold = (weight: TextStyle['fontWeight']) =>
  Number(weight) >= 700 || BOLD_KEYWORDS.includes(weight);

/** Relative to the font size. A shorter line ends above the descenders. */
const SMALLEST_FULL_LINE = 1.25;
const BOTTOM_SPACING = /^(margin|padding)(Bottom|Vertical)?$/;

/** Android clips text to its box, so a tight line gets padding that a negative margin takes back. */
const getRoomForDescenders = (style: TextStyle, lineHeight: number): TextStyle | undefined => {
  const missing = Math.ceil((SMALLEST_FULL_LINE * (style.fontSize ?? 0) - lineHeight) / 2);
  if (missing <= 0 || Object.keys(style).some((name) => BOTTOM_SPACING.test(name)))
    return undefined;
  return { paddingBottom: missing, marginBottom: -missing };
};

/**
 * The style to pass to the platform. Each font face is loaded under its own name, so bold or italic
 * text has to name its face: given only a weight or slant, Android falls back to the system font
 * and browsers thicken a face that is already bold.
 */
export const toNativeTextStyle = ({
  fontWeight,
  fontStyle,
  lineHeight,
  ...style
}: TextStyle): TextStyle => {
  // A line height of 0 hides the text on Android.
  const textStyle: TextStyle = lineHeight
    ? { ...style, lineHeight, ...getRoomForDescenders(style, lineHeight) }
    : style;
  const [, family, cut, italic] = FACE.exec(style.fontFamily ?? '') ?? [];
  if (!family) return { ...textStyle, fontWeight, fontStyle };

  const bold = isBold(fontWeight);
  const fontCut = bold && family !== FAMILY_WITHOUT_BOLD ? 'Bold' : cut;
  const slant = italic || fontStyle === 'italic' ? 'Italic' : '';
  return {
    ...textStyle,
    fontFamily: `${family}${fontCut}${slant}`,
    ...(!bold && fontWeight !== undefined && { fontWeight }),
  };
};
