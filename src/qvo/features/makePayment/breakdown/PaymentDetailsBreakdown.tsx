/*
 * Renders the payment details as rows of title and amount, followed by the total. The rows come
 * from merging the current lines with their projected changes, so a changed line can show its old
 * amount struck through beside the new one. Rows whose category has an explanation get an info
 * button, which logs the press if an event name was given and then opens the matching modal. A
 * spinner replaces the title, rows and total while loading.
 */
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { TransactionDetailsEvent } from '@qvo/analytics/eventValues';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { CardFeeExplanation } from '@qvo/features/fees/CardFeeExplanation';
import { InfoButton } from '@qvo/features/fees/InfoButton';
import { PropertyPassthroughFeeModal } from '@qvo/features/fees/PropertyPassthroughFeeModal';
import type { ChangedLineItem } from '@qvo/providers/api/codegen/models';
import { LineItemModelCategory } from '@qvo/providers/api/codegen/schemas/lineItemModelCategory';
import { formatDollarAmount } from '@qvo/utils/money';

import { getPaymentDetailRows, type PaymentDetailRow } from './paymentDetailRows';
import { ORVA_FUNDS_BALANCE, type BreakdownLineItem } from './useOrvaFundsBreakdown';

const { stacks } = getTheme().spacing;

interface Props {
  lineItems?: BreakdownLineItem[];
  changedLineItems?: ChangedLineItem[];
  /**
   * Leaving this out hides the total row, which suits a total that is not known yet; 0 is still
   * shown.
   */
  totalAmountCents?: number;
  /**
   * Without a name the info buttons still open their explanations, but nothing is logged.
   */
  analyticsEventName?: string;
  isLoading?: boolean;
}

/**
 * The info button depends solely on `onInfoPress` being passed. The old amount is compared with
 * undefined instead of being tested for truthiness, so a previous amount of 0 is also shown struck
 * through.
 */
function DetailRow({ row, onInfoPress }: { row: PaymentDetailRow; onInfoPress?: () => void }) {
  // Sets the line for applied funds apart from the charges by giving it the link colour.
  const color = row.lineItemType === ORVA_FUNDS_BALANCE ? 'tokens.text.link.inline' : undefined;
  return (
    <Stack horizontal space={stacks.spacing_50} align="center">
      <Stack horizontal sizing="fluid" space={stacks.spacing_25} align="center">
        <Typography color={color} style={{ flexShrink: 1 }}>
          {row.displayTitle}
        </Typography>
        {onInfoPress && (
          <InfoButton
            subject={row.displayTitle}
            onPress={onInfoPress}
            testID={`payment-details-info-${row.lineItemType}`}
          />
        )}
      </Stack>
      {row.previousAmountCents !== undefined && (
        <Typography color="tokens.text.subdued" lineThrough>
          {formatDollarAmount(row.previousAmountCents)}
        </Typography>
      )}
      <Typography color={color}>{formatDollarAmount(row.amountCents)}</Typography>
    </Stack>
  );
}

/** The breakdown of the redesigned make-payment screen. */
export function PaymentDetailsBreakdown({
  lineItems,
  changedLineItems,
  totalAmountCents,
  analyticsEventName,
  isLoading,
}: Props) {
  const { t } = useTranslation('makePayment');
  const { logEvent } = useAnalytics();
  const { modalRef: passthroughFeeRef, openModal: explainPassthroughFee } = useModalRef();
  const { modalRef: cardFeeRef, openModal: explainCardFee } = useModalRef();

  // Debit and credit card fees share one explanation. The record is partial because other
  // categories have none.
  const explanations: Partial<Record<LineItemModelCategory, () => void>> = {
    PROPERTY_PASSTHROUGH_FEE_MODAL: explainPassthroughFee,
    DEBIT_CARD_MODAL: explainCardFee,
    CREDIT_CARD_MODAL: explainCardFee,
  };
  // Returns a handler only for a row that has something to explain; undefined makes the row leave
  // out its button.
  const getInfoAction = ({ modelCategory }: PaymentDetailRow) => {
    const open = modelCategory && explanations[modelCategory];
    if (!open) return undefined;
    return () => {
      if (analyticsEventName) {
        // The log call is not awaited, so the explanation opens without waiting for it.
        void logEvent(analyticsEventName, {
          object_name: TransactionDetailsEvent.AMOUNT_BREAKDOWN_FEE,
          fee_type: modelCategory.toLowerCase(),
        });
      }
      open();
    };
  };

  // Both modals sit outside the loading branch, so they stay mounted, and their refs attached,
  // when the rows give way to the spinner.
  return (
    <Box>
      {isLoading ? (
        <Box alignX="center" padding={stacks.spacing_150}>
          <LoadingSpinner size="sm" color="light" testID="payment-details-loading" />
        </Box>
      ) : (
        <Stack space={stacks.spacing_75} testID="payment-details-breakdown">
          <Typography type="section.title">{t('paymentDetails.title')}</Typography>
          {getPaymentDetailRows(lineItems, changedLineItems).map((row, index) => (
            <DetailRow key={index} row={row} onInfoPress={getInfoAction(row)} />
          ))}
          {totalAmountCents !== undefined && (
            <Box direction="row" alignX="between">
              <Typography type="body.bold">{t('paymentDetails.total')}</Typography>
              <Typography type="number.bold">{formatDollarAmount(totalAmountCents)}</Typography>
            </Box>
          )}
        </Stack>
      )}
      <PropertyPassthroughFeeModal ref={passthroughFeeRef} />
      <CardFeeExplanation ref={cardFeeRef} />
    </Box>
  );
}
