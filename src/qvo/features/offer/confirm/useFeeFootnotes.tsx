import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useFeeNamingContext } from '@qvo/features/fees/useFeeNamingContext';
import { usePaymentFees } from '@qvo/features/fees/usePaymentFees';
import { Trans } from '@qvo/locales/Trans';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';
import { formatDollarAmount, roundHalfUp } from '@qvo/utils/money';

interface Options {
  card?: WalletCard;
  /** The fee depends on the card. */
  isCardKnown: boolean;
  passthroughFeeCents: number;
  onPressPassthroughFee: () => void;
  hasInlineColor: boolean;
}

/** The footnotes for the "*" and "†" after the amounts. */
export function useFeeFootnotes({
  card,
  isCardKnown,
  passthroughFeeCents,
  onPressPassthroughFee,
  hasInlineColor,
}: Options): ReactNode[] {
  const { t } = useTranslation('confirmSchedule');
  const { billPaymentFeePercent = 0, creditCardFeePercent = 0 } = usePaymentFees();
  const { feeNamingContext: context } = useFeeNamingContext();

  const isDebit = card?.cardType === CardCardType.debit;
  const paymentFee = roundHalfUp(billPaymentFeePercent + (isDebit ? 0 : creditCardFeePercent), 2);
  const paymentFeeKey = isDebit
    ? 'confirmSchedulePaymentFeeDisclaimer'
    : 'confirmSchedulePaymentFeeDisclaimerCredit';

  return [
    // "Includes 0%" would contradict the marked amount.
    isCardKnown && paymentFee > 0 && (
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
}
