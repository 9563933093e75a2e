/*
 * Shows the content of the review page for a payment in full: a title, a move-in label if it
 * applies, and the list of costs with their total. The amounts come from
 * useOnboardingPaymentBreakdown, not from props, so the parent supplies just the move-in flag and
 * the handler for editing.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useOnboardingPaymentBreakdown } from '@qvo/features/fees/useOnboardingPaymentBreakdown';
import { useOfferSelectedInstallmentPlanType } from '@qvo/features/fees/useOfferSelectedInstallmentPlanType';
import { TransactionBreakdown } from '@qvo/features/fees/TransactionBreakdown';

const { stacks } = getTheme().spacing;

interface ReviewAndPayInFullContentProps {
  onEditCostsCtaPress: () => void;
  /**
   * Affects the label above the breakdown and nothing else; the amounts do not depend on it here.
   */
  isMoveIn: boolean;
}

/** The one-time breakdown. Manually entered costs can still be edited. */
export function ReviewAndPayInFullContent({
  onEditCostsCtaPress,
  isMoveIn,
}: ReviewAndPayInFullContentProps) {
  const { t } = useTranslation('makePayment');
  // A selected installment plan hides the edit button even where the costs were entered by hand.
  // The footer needs both conditions: manual entry and no plan type.
  const { selectedInstallmentPlanType } = useOfferSelectedInstallmentPlanType();
  // The total and the line items are taken from the same hook call, so that the list and its sum
  // describe the same breakdown.
  const { totalAmountCents, lineItems, isManualEntry } = useOnboardingPaymentBreakdown();
  return (
    <Stack space={stacks.spacing_100}>
      <Typography type="page.title" align="center" testID="review-and-pay-title">
        {t('screen.title.oneTime')}
      </Typography>
      {isMoveIn && <Typography type="label">{t('moveIn.title')}</Typography>}
      <TransactionBreakdown
        surfaceVariant="outlined"
        displayTitle={t('transactionBreakdown.title')}
        totalAmountCents={totalAmountCents}
        lineItems={lineItems}
        isListOfCosts
        analyticsEventName={Analytics.Events.MAKE_PAYMENT_CLICKED}
        showFooter={isManualEntry && !selectedInstallmentPlanType}
        footerButtonLabel={t('transactionBreakdown.edit')}
        onFooterButtonPress={onEditCostsCtaPress}
      />
    </Stack>
  );
}
