/*
 * Holds the two texts that the welcome page and the share page have in common: the offer with its
 * amounts, and the small print with its two links. The offer reads its amounts from useIncentives
 * itself, while the small print gets its press handlers from the page.
 */
import { RichText } from '@qvo/design-system/theme/RichText';
import { Typography } from '@qvo/design-system/theme/Typography';
import { formatDollarAmount } from '@qvo/utils/money';

import { useIncentives } from '../useIncentives';

const toDollars = (cents?: number) => formatDollarAmount(cents, { showCents: false });

interface OfferTextProps {
  /** The text has a second form that also names the friend's credit. */
  i18nKey: 'body' | 'referAFriendBody';
}

/** What a referral earns. */
export function OfferText({ i18nKey }: OfferTextProps) {
  // A friend's credit of 0 or undefined selects the plain text. Any other amount adds the suffix,
  // so 'body' becomes 'bodyRefereeExperiment', and both keys must exist in the translations.
  const { amountPerReferral, creditForRefereeCent } = useIncentives();
  return (
    <RichText
      ns="referrals"
      align="center"
      i18nKey={creditForRefereeCent ? `${i18nKey}RefereeExperiment` : i18nKey}
      values={{
        creditAmount: toDollars(amountPerReferral),
        refereeCreditAmount: toDollars(creditForRefereeCent),
      }}
    />
  );
}

interface Link {
  onPress: () => void;
  testID: string;
}

interface DisclaimerProps {
  i18nKey: 'disclaimer' | 'shareDisclaimer';
  terms: Link;
  sweepstakes: Link;
}

/**
 * Makes an element without text of its own; the translated sentence supplies the words of the
 * link.
 */
const toLink = (link: Link) => (
  <Typography type="body.sm" color="tokens.text.link.inline" accessibilityRole="link" {...link} />
);

export function Disclaimer({ i18nKey, terms, sweepstakes }: DisclaimerProps) {
  return (
    <RichText
      ns="referrals"
      type="body.sm"
      color="tokens.text.subdued"
      align="center"
      i18nKey={i18nKey}
      components={{ styledLink: toLink(terms), monthlyStyledLink: toLink(sweepstakes) }}
    />
  );
}
