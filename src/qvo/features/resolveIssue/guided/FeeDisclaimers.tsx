/*
 * Marks payment rows that carry fee line items and prints the small texts that go with those
 * marks. withFeeMarks adds the symbols to the row titles, and FeeDisclaimers renders the texts;
 * both look up a fee through findLine. The component first settles its card and fee reads, and
 * shows a failure notice or nothing until they are usable. The passthrough text contains a link
 * that opens the modal mounted at the end of the same box.
 */
import { useTranslation } from 'react-i18next';

import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Box } from '@qvo/design-system/layout/Box';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import { PropertyPassthroughFeeModal } from '@qvo/features/fees/PropertyPassthroughFeeModal';
import { useFeeNamingContext } from '@qvo/features/fees/useFeeNamingContext';
import { usePaymentFees } from '@qvo/features/fees/usePaymentFees';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { Trans } from '@qvo/locales/Trans';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread, hasFailed, unlessRefused } from '@qvo/providers/api/reads';
import { formatDollarAmount, roundHalfUp } from '@qvo/utils/money';

const { PROCESSING_FEE, PROPERTY_PASSTHROUGH_FEE } = LineItemLineItemType;

/**
 * Takes an undefined row, and a row without line items, so a caller can pass the result of a find
 * straight in and gets undefined back. If a row has several lines of the type, the first one is
 * returned.
 */
const findLine = (row: PaymentStatusFull | undefined, type: LineItemLineItemType) =>
  row?.lineItems?.find(({ lineItemType }) => lineItemType === type);

/** Gives each row the marks of the disclaimers that apply to it. */
export const withFeeMarks = (rows: PaymentStatusFull[]) =>
  rows.map((row) => ({
    ...row,
    titleSuffix:
      (findLine(row, PROCESSING_FEE) ? '*' : '') +
      (findLine(row, PROPERTY_PASSTHROUGH_FEE) ? '†' : ''),
  }));

export function FeeDisclaimers({ rows }: { rows: PaymentStatusFull[] }) {
  const { t } = useTranslation('guidedServiceIssue');
  const cards = useCards();
  const fees = usePaymentFees();
  const { feeNamingContext: context } = useFeeNamingContext();
  const { modalRef, openModal } = useModalRef();
  const unread = getUnread(cards, ...unlessRefused(...fees.reads));
  // This check has to come before the length check: a failed read is still in the unread list, so
  // testing the length first would return null and hide the failure notice.
  if (hasFailed(unread)) return <NotLoaded reads={unread} />;
  if (unread.length > 0) return null;

  // The passthrough amount is taken from the first REPAYMENT row. Without such a row findLine gets
  // undefined, the amount becomes 0 and the text is left out.
  const repayment = rows.find(({ category }) => category === PaymentStatusFullCategory.REPAYMENT);
  // Zero defaults keep the sum below a number. Rounding to two places removes floating point
  // noise: 1.1 + 2.2 gives 3.3000000000000003, which is shown as 3.3. A debit default card gets
  // the bill payment percent alone; another card type, or no default card, gets the sum.
  const { billPaymentFeePercent = 0, creditCardFeePercent = 0 } = fees;
  const passthroughFee = findLine(repayment, PROPERTY_PASSTHROUGH_FEE)?.amountCents ?? 0;

  return (
    <Box>
      {fees.isFeesReady && (
        <Typography type="body.sm" color="tokens.text.subdued">
          {cards.defaultCard?.cardType === CardCardType.debit
            ? t('confirmRentFeeDisclaimer', { context, paymentFee: billPaymentFeePercent })
            : t('confirmRentFeeDisclaimerCredit', {
                context,
                paymentFee: roundHalfUp(billPaymentFeePercent + creditCardFeePercent, 2),
              })}
        </Typography>
      )}
      {passthroughFee > 0 && (
        <Typography type="body.sm" color="tokens.text.subdued">
          <Trans
            t={t}
            i18nKey="confirmRentPassthroughFeeDisclaimer"
            values={{ passthroughFee: formatDollarAmount(passthroughFee) }}
            components={{
              styledLink: (
                <LinkText
                  inline
                  type="body.sm"
                  onPress={openModal}
                  testID="guided-confirm-rent-passthrough-modal"
                />
              ),
            }}
          />
        </Typography>
      )}
      <PropertyPassthroughFeeModal ref={modalRef} />
    </Box>
  );
}
