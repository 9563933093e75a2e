/*
 * Exposes the partner's colors from the theme, as an object and by typed path.
 */
import { getTheme, type Theme } from '@qvo/design-system/theme/theme';

type Palette = Theme['colors']['kelvo'];

/** A path into the partner's palette, such as "text.link". */
export type PartnerColor = {
  [Group in keyof Palette]: `${Group}.${keyof Palette[Group] & string}`;
}[keyof Palette];

export const palette = getTheme().colors.kelvo;

/**
 * For "text.link" this reads `link` in the `text` group; an unknown name gives undefined.
 */
export function getPartnerColor(path: PartnerColor): string | undefined {
  const [group, name = ''] = path.split('.');
  const colors: Record<string, string> = palette[group as keyof Palette];
  return colors[name];
}
