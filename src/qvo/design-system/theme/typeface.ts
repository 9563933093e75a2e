import type { TextStyle } from 'react-native';

const FACE = /^(ABCDiatype-|ABCDiatypeSemi-Mono-|CooperBT-)(Regular|Medium|Bold)(Italic)?$/;
const FAMILY_WITHOUT_BOLD = 'CooperBT-';

const BOLD_KEYWORDS: unknown[] = ['bold', 'condensedBold', 'heavy', 'black'];

const isBold = (weight: TextStyle['fontWeight']) =>
  Number(weight) >= 700 || BOLD_KEYWORDS.includes(weight);

/**
 * The style as the platform has to be asked for it. Each face is loaded under a name of its own, so
 * a bold or italic text is drawn by naming its face: asked for by weight or slant, Android falls
 * back to the system font and a browser thickens a face that is bold already.
 */
export const toDrawnTextStyle = ({
  fontWeight,
  fontStyle,
  lineHeight,
  ...style
}: TextStyle): TextStyle => {
  // A line height of 0 hides the text on Android.
  const drawn: TextStyle = lineHeight ? { ...style, lineHeight } : style;
  const [, family, cut, italic] = FACE.exec(style.fontFamily ?? '') ?? [];
  if (!family) return { ...drawn, fontWeight, fontStyle };

  const bold = isBold(fontWeight);
  const drawnCut = bold && family !== FAMILY_WITHOUT_BOLD ? 'Bold' : cut;
  const slant = italic || fontStyle === 'italic' ? 'Italic' : '';
  return {
    ...drawn,
    fontFamily: `${family}${drawnCut}${slant}`,
    ...(!bold && fontWeight !== undefined && { fontWeight }),
  };
};
