/*
 * Lists the payments of one offer with their dates, followed by the notes that explain them. The
 * payments are sorted by category into a down payment and repayments, and the plan type decides
 * how many rows and which notes appear. The first row's date arrives as finished text from the
 * caller, while the other dates are formatted here.
 */
import { useTranslation } from 'react-i18next';

import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';
import { usePaymentFees } from '@qvo/features/fees/usePaymentFees';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import { formatLocalDate, formatLocalDay } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';

interface Props {
  /** Each bill's offer has its own fees. */
  offerId?: string;
  /**
   * May hold payments of other categories too; those are ignored.
   */
  paymentStatus: readonly PaymentStatusFull[];
  installmentType?: PaymentStatusFullInstallmentPlanType;
  isCredit: boolean;
  /** The text that shows as the first payment's date. */
  downPaymentDueDate?: string;
}

export function PaymentSchedule({
  offerId,
  paymentStatus,
  installmentType,
  isCredit,
  downPaymentDueDate = '',
}: Props) {
  const { t } = useTranslation('multiBill', { keyPrefix: 'reviewAndConfirm' });
  const { billPaymentFeePercent, creditCardFeePercent } = usePaymentFees(offerId);
  // Zero and missing percentages both count as no fee. The flag drives two things that belong
  // together: the star behind each amount and the note that explains it.
  const hasFee = Boolean(billPaymentFeePercent || creditCardFeePercent);

  // Undefined when there is no down payment; the first row and both due-date notes are then left
  // out.
  const first = paymentStatus.find(
    ({ category }) => category === PaymentStatusFullCategory.DOWN_PAYMENT,
  );
  const repayments = paymentStatus.filter(
    ({ category }) => category === PaymentStatusFullCategory.REPAYMENT,
  );
  const isFull = installmentType === PaymentStatusFullInstallmentPlanType.FULL;
  // Repayments are listed for the two-part plan alone. For a plan paid in full, or one not yet
  // known, the list is empty and just the first payment can show.
  const listed = installmentType === PaymentStatusFullInstallmentPlanType.SPLIT_2 ? repayments : [];
  // The down payment counts as number 1, hence the + 1. With one repayment the total is 2: the
  // first row gets 1 of 2, and the repayment at index 0 gets 0 + 2, so 2 of 2.
  const getLabel = (number: number) => t('installment', { number, total: repayments.length + 1 });

  // Each entry is a text or a falsy value, and the filter keeps the texts. The last note has room
  // for exactly two days, so it needs exactly one repayment: a first payment due on the 3rd and a
  // repayment on the 17th fill dayOrdinal_1 and dayOrdinal_2. The full-payment note needs just the
  // first day. The two cannot appear together, because a plan paid in full lists no repayments.
  const notes = [
    hasFee &&
      t(isCredit ? 'creditFeesDisclaimer' : 'debitFeesDisclaimer', {
        billPaymentFeePercent,
        creditCardFeePercent,
      }),
    first && isFull && t('dueDateDisclaimerFull', { dayOrdinal: formatLocalDay(first.dueDate) }),
    first &&
      listed.length === 1 &&
      t('dueDateDisclaimer', {
        dayOrdinal_1: formatLocalDay(first.dueDate),
        dayOrdinal_2: formatLocalDay(listed[0]?.dueDate),
      }),
  ].filter((note) => typeof note === 'string');

  // A note's text is its own React key, which works as long as no two notes read the same.
  return (
    <Stack space={3} testID="payment-schedule">
      {first && (
        <PaymentRow
          label={isFull ? t('fullPayment') : getLabel(1)}
          amount={formatDollarAmount(first.totalAmountCents)}
          dueDate={downPaymentDueDate}
          hasFee={hasFee}
        />
      )}
      {listed.map((payment, index) => (
        <PaymentRow
          key={index}
          label={getLabel(index + 2)}
          amount={formatDollarAmount(payment.totalAmountCents)}
          dueDate={formatLocalDate(payment.dueDate)}
          hasFee={hasFee}
        />
      ))}
      {notes.map((note) => (
        <Typography key={note} type="label.sm" color="tokens.text.subdued">
          {note}
        </Typography>
      ))}
    </Stack>
  );
}

interface PaymentRowProps {
  label: string;
  amount: string;
  dueDate: string;
  hasFee: boolean;
}

/**
 * The amount comes already formatted, so the star is added to the text: "$50.00" becomes "$50.00
 * *".
 */
const PaymentRow = ({ label, amount, dueDate, hasFee }: PaymentRowProps) => (
  <Box direction="row" alignX="between" alignY="center">
    <Box>
      <Typography type="body.sm" color="tokens.text.subdued">
        {label}
      </Typography>
      <Typography type="number.bold">{hasFee ? `${amount} *` : amount}</Typography>
    </Box>
    <Typography align="right">{dueDate}</Typography>
  </Box>
);
