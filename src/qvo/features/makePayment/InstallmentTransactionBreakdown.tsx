/*
 * Renders a card that lists what one or several installments are made of, with an optional title
 * row carrying the total and an optional footer link. Line amounts come in for a single
 * installment and are multiplied here, while the total is printed as passed, so the caller has to
 * supply one that already covers the chosen number of installments. Line types become translated
 * labels through a fixed table, and `children` are placed between the lines and the footer. The
 * component keeps no state of its own.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { getOperationSymbol } from '@qvo/features/activity/getOperationSymbol';
import { AmountRow } from '@qvo/features/fees/AmountRow';
import type { LineItem } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { formatDollarAmount } from '@qvo/utils/money';

const { stacks } = getTheme().spacing;

/**
 * Maps a line type to its key in the `transactionDetails` namespace. The value type includes
 * undefined because a type can be absent here; such a line still shows its amount, with an empty
 * label.
 */
const TITLE_KEYS: Readonly<Record<string, string | undefined>> = {
  BASE: 'propertyPassthroughFee',
  PROCESSING_FEE: 'debitCardFee',
  FINANCE_CHARGE: 'financeCharge',
  PROPERTY_PASSTHROUGH_FEE: 'propertyPassthroughFee',
  PERIODIC_FEE: 'periodicFee',
  DRAW_FEE: 'drawFee',
  GENERIC_BREAKDOWN: 'genericBreakdown',
  CREDIT_UTILIZATION_USAGE: 'creditUtilizationUsage',
  ORIGINATION_FEE: 'originationFee',
  PAST_DUE_AMOUNT: 'pastDueAmount',
  BILL_PAYMENT_FEE: 'billPaymentFee',
  CREDIT_CARD_FEE: 'creditCardFee',
  MEMBERSHIP_FEE: 'membershipFee',
};

interface Props {
  displayTitle?: string;
  showTitle?: boolean;
  totalAmountCents?: number;
  /** The lines of one installment. */
  lineItems?: LineItem[];
  numberOfInstallments?: number;
  /** Only decides the sign before the total. */
  category?: PaymentStatusFullCategory;
  /**
   * Not enough alone: the divider and the link appear only when a label and a press handler are
   * given too.
   */
  showFooter?: boolean;
  footerButtonLabel?: string;
  onFooterButtonPress?: () => void;
  children?: ReactNode;
  testID?: string;
}

/** What a move-in payment is made of, for the number of installments paid at once. */
export function InstallmentTransactionBreakdown({
  displayTitle = '',
  showTitle = true,
  totalAmountCents,
  lineItems = [],
  numberOfInstallments = 1,
  category,
  showFooter = false,
  footerButtonLabel = '',
  onFooterButtonPress,
  children,
  testID = 'transaction-breakdown',
}: Props) {
  const { t } = useTranslation('transactionDetails');

  return (
    <Surface
      variant="base"
      radius="xl"
      padding={stacks.spacing_100}
      gap={stacks.spacing_75}
      testID={testID}
    >
      {showTitle && (
        <AmountRow
          label={displayTitle}
          amount={`${getOperationSymbol(category)} ${formatDollarAmount(totalAmountCents)}`}
          isTitle
        />
      )}
      {lineItems.map(({ lineItemType = '', amountCents = 0 }, index) => {
        // With three installments, a line of 500_00 is shown as 1500_00 cents. A line without an
        // amount counts as 0.
        const titleKey = TITLE_KEYS[lineItemType];
        return (
          <AmountRow
            key={index}
            label={titleKey ? t(titleKey) : ''}
            amount={formatDollarAmount(amountCents * numberOfInstallments)}
            isSubdued
          />
        );
      })}
      {children}
      {showFooter && footerButtonLabel !== '' && onFooterButtonPress && (
        <>
          <Divider />
          <LinkButton
            label={footerButtonLabel}
            onPress={onFooterButtonPress}
            testID={`${testID}-footer-button`}
          />
        </>
      )}
    </Surface>
  );
}
