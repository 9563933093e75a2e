import { LinkTypography } from './LinkTypography';
import { PartnerText, type TypographyProps } from './PartnerText';

export type { TypographyProps };

/** Text in the partner's font and colors. */
export const Typography = (props: TypographyProps) => <PartnerText {...props} />;

Typography.Link = LinkTypography;
