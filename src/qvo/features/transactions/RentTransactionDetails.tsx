/*
 * Shows one rent payment, picked from the payment status list by the route's id. The row found
 * there feeds a hook that prepares the month, amount, date and address as display values, while
 * the bill breakdown, line items and fee are read from the row itself. If there is no row to show,
 * a fallback view receives the whole query result instead. A credit usage line item carries an
 * info button that logs the click and opens the modal kept at the end of the page.
 */
import { useTranslation } from 'react-i18next';

import { TransactionDetailsEvent } from '@qvo/analytics/eventValues';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillBreakdown } from '@qvo/features/billDetails/BillBreakdown';
import { PropertyDetails } from '@qvo/features/billDetails/PropertyDetails';
import { AmountRow } from '@qvo/features/fees/AmountRow';
import { InfoButton } from '@qvo/features/fees/InfoButton';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { formatDollarAmount } from '@qvo/utils/money';
import { useLastFound } from '@qvo/utils/useLastFound';

import { TransactionNotLoaded } from './details/TransactionNotLoaded';
import { CreditUsageModal, useLogRentPaymentClick } from './rent/CreditUsageModal';
import { usePaymentStatusContent } from './rent/usePaymentStatusContent';

const { stacks } = getTheme().spacing;

/** A rent payment that went to the property: what it covered and where the money came from. */
export function RentTransactionDetails() {
  const { t } = useTranslation('rentTransactionDetails');
  const { id, billerAccountPublicId } = useTextParams();
  // The whole result is kept, not just its payments, because the fallback view below needs it when
  // no row is found.
  const read = usePaymentStatus({ billerAccountPublicId }, { isActivity: true });
  // The payments are undefined until the query has data, so the search can yield undefined.
  // Holding the last row found keeps the page filled if a later list lacks this id.
  const payment = useLastFound(read.payments?.find((row) => row.id === id));
  // This runs before the check for a missing payment and so must accept undefined. React needs the
  // same hooks in the same order on every render, so none of them can move below the early return.
  const { bpMonth, amount, date, address } = usePaymentStatusContent(payment);
  const logClick = useLogRentPaymentClick();
  const { modalRef, openModal } = useModalRef();
  // From here on the payment is defined, which is why the code below reads its fields without a
  // further check.
  if (!payment) return <TransactionNotLoaded read={read} />;

  // Undefined when the payment has no display items or no fee among them. The number check further
  // down lets a fee of 0 through, so the disclaimer still appears for it, and a missing fee leaves
  // the disclaimer out.
  const feeCents = payment.displayItems?.rentPaymentFeeAmount;
  // Only a line item of the credit utilization type gets the button that calls this, so other rows
  // show no accessory.
  const explainCreditUsage = () => {
    logClick(TransactionDetailsEvent.CREDIT_USAGE_TOOLTIP);
    openModal();
  };

  // Line items are keyed by their position, which suits rows that hold no state of their own here.
  // The address card is left out when no address could be prepared, and a missing property name
  // becomes an empty string because the card is still drawn without it.
  return (
    <Page backgroundColor="lighter">
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          <Surface
            variant="outlined"
            radius="xxxl"
            padding={stacks.spacing_100}
            gap={stacks.spacing_75}
            testID="rent-transaction-details-summary-card"
          >
            <Box>
              <Columns alignX="between" alignY="center">
                <Typography type="section.title">{t('title', { bpMonth })}</Typography>
                <Typography type="title.number">{amount}</Typography>
              </Columns>
              <Typography type="body.md" color="tokens.text.subdued">
                {t('amountSubtitle', { date })}
              </Typography>
            </Box>
            <BillBreakdown
              billPayDate={payment.billPayMonth}
              title={t('billDetailsTitle')}
              testID="rent-details-bill-breakdown"
            />
            <Divider />
            <Typography type="header.sm">{t('summaryTitle')}</Typography>
            {payment.lineItems?.map(({ displayTitle, amountCents, lineItemType }, index) => (
              <AmountRow
                key={index}
                label={displayTitle}
                amount={formatDollarAmount(amountCents)}
                accessory={
                  lineItemType === LineItemLineItemType.CREDIT_UTILIZATION_USAGE && (
                    <InfoButton
                      subject={t('creditUsageModalTitle')}
                      onPress={explainCreditUsage}
                      testID="credit-utilization-tooltip"
                    />
                  )
                }
              />
            ))}
            {typeof feeCents === 'number' && (
              <Typography type="body.sm" color="tokens.text.subdued">
                {t('feesDisclaimer', { amount: formatDollarAmount(feeCents) })}
              </Typography>
            )}
          </Surface>
          {address && (
            <PropertyDetails
              showHeader={false}
              propertyName={payment.headingAddress?.propertyName ?? ''}
              billerAddress={address}
              testID="rent-transaction-details-address-card"
            />
          )}
        </Stack>
        <CreditUsageModal ref={modalRef} />
      </Page.Content>
    </Page>
  );
}
