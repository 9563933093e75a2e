/*
 * Puts an info button beside the fee total and opens a sheet that explains the fees behind it. The
 * button and the sheet are tied together by `useModalRef`, whose functions open and close the
 * sheet. The press, the opening and the dismissal are each logged with the current screen name.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { PricingEvents } from '@qvo/analytics/eventValues';
import { useAnalyticsScreenViewEventName } from '@qvo/analytics/screenViews/screenViewEventName';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { LineItem } from '@qvo/providers/api/codegen/models';

import { InfoButton } from '../InfoButton';
import { FeeDescriptions } from './FeeDescriptions';
import { getDescribedFees, type PricingOfferData } from './feeRules';

const { stacks } = getTheme().spacing;

interface FeeDetailsModalProps {
  lineItems: readonly LineItem[];
  pricingOfferData: PricingOfferData;
  isMultiBill: boolean;
}

/** The info button of the fee total, with the sheet that it opens. */
export function FeeDetailsModal({
  lineItems,
  pricingOfferData,
  isMultiBill,
}: FeeDetailsModalProps) {
  const { t } = useTranslation('feeBreakdown');
  const { logEvent } = useAnalytics();
  const screen = useAnalyticsScreenViewEventName() ?? '';
  const { modalRef, openModal, closeModal } = useModalRef();

  // `void` drops the result, so nothing here waits for the event to be logged.
  const log = (object_name: string) =>
    void logEvent(Analytics.Events.PRICING_FEES, { object_name, screen });
  // Logs the press only. The view is logged by the sheet's `onOpen`, so the tooltip and the modal
  // view are separate events.
  const open = () => {
    log(PricingEvents.TOTAL_FEES_TOOLTIP);
    openModal();
  };

  // Without a fee to describe, the sheet would hold just a title and a close button, so the info
  // button goes as well. `FeeDescriptions` makes the same call with the same percentage, which
  // keeps the two in agreement. The return must stay below the hooks.
  if (getDescribedFees(lineItems, pricingOfferData.billPaymentFeePercent).length === 0) return null;
  // The close button logs nothing itself, because the closing event hangs on the sheet's
  // `onDismiss`. Logging in both places could count one closing twice. The percentages are renamed
  // on the way to `FeeDescriptions`: `periodicFeePercent` becomes `interestRate`.
  return (
    <>
      <InfoButton subject={t('modal.title')} onPress={open} testID="fee-breakdown-info-icon" />
      <BottomSheet
        ref={modalRef}
        variant="custom"
        testID="fee-details-modal"
        onOpen={() => log(PricingEvents.TOTAL_FEES_MODAL_VIEW)}
        onDismiss={() => log(PricingEvents.TOTAL_FEES_MODAL_CTA)}
      >
        <Stack space={stacks.spacing_150} padding={stacks.spacing_150}>
          <Typography type="page.title" align="center">
            {t('modal.title')}
          </Typography>
          <FeeDescriptions
            lineItems={lineItems}
            feePercentages={{
              interestRate: pricingOfferData.periodicFeePercent,
              billPaymentFee: pricingOfferData.billPaymentFeePercent,
              creditCardFee: pricingOfferData.creditCardFeePercent,
            }}
            isMultiBill={isMultiBill}
          />
          <Button
            label={t('modal.closeButton')}
            onPress={closeModal}
            testID="fee-details-close-button"
          />
        </Stack>
      </BottomSheet>
    </>
  );
}
