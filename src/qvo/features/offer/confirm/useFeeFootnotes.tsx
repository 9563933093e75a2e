/*
 * Builds the footnotes that explain the marked amounts and returns them with the reads behind
 * them, so that the caller can tell whether those are complete. The payment fee is worked out from
 * the pricing and the default card, and its text waits for both; a failed read puts a retry first
 * instead. The passthrough footnote rests on the amount passed in, so it doesn't wait for these
 * reads.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useFeeNamingContext } from '@qvo/features/fees/useFeeNamingContext';
import { usePaymentFees } from '@qvo/features/fees/usePaymentFees';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { Trans } from '@qvo/locales/Trans';
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread, hasFailed, unlessRefused, type Read } from '@qvo/providers/api/reads';
import { formatDollarAmount, roundHalfUp } from '@qvo/utils/money';

interface Options {
  passthroughFeeCents: number;
  onPressPassthroughFee: () => void;
  hasInlineColor: boolean;
}

/** The footnotes for the "*" and "†" after the amounts. */
export function useFeeFootnotes({
  passthroughFeeCents,
  onPressPassthroughFee,
  hasInlineColor,
}: Options): { feesItems: ReactNode[]; feesReads: Read[] } {
  const { t } = useTranslation('confirmSchedule');
  const cards = useCards();
  const { billPaymentFeePercent = 0, creditCardFeePercent = 0, reads } = usePaymentFees();
  // The fee depends on the card.
  const feesReads = [cards, ...unlessRefused(...reads)];
  const unread = getUnread(...feesReads);
  const { feeNamingContext: context } = useFeeNamingContext();

  // A card that isn't debit, or a missing one, is charged as credit. That can't show too early,
  // because the text below waits until nothing is unread.
  const isDebit = cards.defaultCard?.cardType === CardCardType.debit;
  // With 1% for the bill and 1.5% for credit, a debit card gives 1 and a credit card 2.5. Rounding
  // also hides floating-point noise, such as 1.1 + 2.2 giving 3.3000000000000003.
  const paymentFee = roundHalfUp(billPaymentFeePercent + (isDebit ? 0 : creditCardFeePercent), 2);
  const paymentFeeKey = isDebit
    ? 'confirmSchedulePaymentFeeDisclaimer'
    : 'confirmSchedulePaymentFeeDisclaimerCredit';

  // An entry is false where its footnote doesn't apply, so the length of the array says nothing
  // about how many there are.
  const feesItems = [
    hasFailed(unread) && <NotLoaded reads={unread} />,
    // "Includes 0%" would contradict the marked amount.
    unread.length === 0 && paymentFee > 0 && (
      <Typography type="body.md" color="tokens.text.subdued">
        {t(paymentFeeKey, { context, paymentFee })}
      </Typography>
    ),
    passthroughFeeCents > 0 && (
      <Typography type="body.md" color="tokens.text.subdued">
        <Trans
          t={t}
          i18nKey="confirmSchedulePropertyPassthroughFeeDisclaimer"
          values={{ passthroughFee: formatDollarAmount(passthroughFeeCents) }}
          components={{
            styledLink: (
              <LinkText
                inline
                type="body.md"
                color={hasInlineColor ? 'tokens.text.link.inline' : undefined}
                testID="confirm-schedule-property-passthrough-modal"
                onPress={onPressPassthroughFee}
              />
            ),
          }}
        />
      </Typography>
    ),
  ];
  return { feesItems, feesReads };
}
