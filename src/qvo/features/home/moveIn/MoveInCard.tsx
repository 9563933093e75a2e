/*
 * Chooses what a move-in customer sees: the loan with its payments and payment methods, or an
 * offer to go on to splitting the rent. The payment status is read once and drives the progress
 * element, the payment list and the setup notice. If that read fails, a NotLoaded element takes
 * the place of the progress, and the rest of the card stays usable.
 */
import { useTranslation } from 'react-i18next';

import { HourglassSecondaryIcon } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { Divider } from '@qvo/design-system/page/Divider';
import { PaymentMethods } from '@qvo/features/paymentMethods/PaymentMethods';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread, hasFailed } from '@qvo/providers/api/reads';

import { PaymentProgress } from '../PaymentProgress';
import { PaymentItems } from '../payments/PaymentItems';
import { MoveInFullyPaidCard } from './MoveInFullyPaidCard';
import { MoveInSurface, Notice } from './parts';
import { StepUpToSplitRentCard } from './StepUpToSplitRentCard';

const { MOVE_IN } = ProductConnectionCategoryType;

interface Props {
  billerAccountPublicId?: string;
  shouldShowUpsell?: boolean;
  isAutopayEnabled?: boolean;
  isStepUpToSplitRentEnabled?: boolean;
  isFullyPaid?: boolean;
}

/** The loan and its installments; once it is paid off, the offer to split the rent. */
export function MoveInCard({
  billerAccountPublicId,
  shouldShowUpsell,
  isAutopayEnabled,
  isStepUpToSplitRentEnabled,
  isFullyPaid,
}: Props) {
  const { t } = useTranslation('moveInHome');
  const schedule = usePaymentStatus({ billerAccountPublicId }, { product: MOVE_IN });
  const { totalAmount, amountPaid, paymentNumber, isLoading } = schedule;
  const unread = getUnread(schedule);
  // A paymentNumber of 0 or 1 counts as still being set up: the progress is hidden and a notice
  // explains the delay. From 2 on it is the other way round.
  const isBeingSetUp = paymentNumber < 2;

  // Built once, because both the loan card and the step-up offer can show it.
  const progress = hasFailed(unread) ? (
    <NotLoaded reads={unread} />
  ) : (
    <PaymentProgress
      totalAmount={totalAmount}
      amountPaid={amountPaid}
      isLoading={isLoading}
      isFullyPaid={isFullyPaid}
      hideProgress={isBeingSetUp}
      handlePress={() => router.navigate(Screens.MOVE_IN_DETAILS)}
      testID="move-in-payment-progress-bar"
    />
  );

  // With the step-up flag off, the waitlist card stands alone. With it on, the step-up card shows,
  // and the loan's progress stays above it only for customers with autopay.
  if (shouldShowUpsell) {
    if (!isStepUpToSplitRentEnabled) return <MoveInFullyPaidCard />;
    return (
      <>
        {isAutopayEnabled && <MoveInSurface>{progress}</MoveInSurface>}
        <StepUpToSplitRentCard />
      </>
    );
  }
  // The payment list and the notice wait until nothing is left unread, so a default paymentNumber
  // can't bring up the notice early. Payment methods don't depend on that read and show
  // regardless.
  return (
    <MoveInSurface>
      {progress}
      {unread.length === 0 && (
        <>
          <Divider />
          <PaymentItems billerAccountPublicId={billerAccountPublicId} product={MOVE_IN} />
          {isBeingSetUp && (
            <Notice
              Icon={HourglassSecondaryIcon}
              title={t('ffDelayTitle')}
              body={t('ffDelayDescription')}
            />
          )}
        </>
      )}
      <Divider />
      <Box testID="move-in-payment-methods">
        <PaymentMethods />
      </Box>
    </MoveInSurface>
  );
}
