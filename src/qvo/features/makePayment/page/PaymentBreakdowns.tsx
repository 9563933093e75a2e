/*
 * Shows what the payment is made of, choosing the breakdowns by redesign flag, installments and
 * kind of call. If a read that the amount depends on has failed, a NotLoaded notice replaces all
 * of them. The redesigned breakdown starts from the amount the press pays, while the installment
 * and the older one show the full amount due. What has been paid before is summed once and shown
 * as a note in a place that depends on the layout.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { MakePaymentRefactorType } from '@qvo/analytics/eventValues';
import { AlreadyPaidNote } from '@qvo/features/fees/AlreadyPaidNote';
import { TransactionBreakdown } from '@qvo/features/fees/TransactionBreakdown';
import { RentDifferenceBreakdown } from '@qvo/features/rentTracker/RentDifferenceBreakdown';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread, hasFailed } from '@qvo/providers/api/reads';
import { getPaidAmount } from '@qvo/utils/payments/getPaidAmount';

import type { MoveInProgress } from '../amounts/moveInProgress';
import { PaymentDetailsBreakdown } from '../breakdown/PaymentDetailsBreakdown';
import { useOrvaFundsBreakdown } from '../breakdown/useOrvaFundsBreakdown';
import { InstallmentTransactionBreakdown } from '../InstallmentTransactionBreakdown';
import type { PaymentVisit } from '../submission/resultParams';
import { getAmountTerms } from '../submission/terms';

const { MAKE_PAYMENT_CLICKED } = Analytics.Events;

interface PaymentBreakdownsProps {
  visit: PaymentVisit;
  /** What the press pays: the amount due, or a custom one. */
  amount: number;
}

export function PaymentBreakdowns({ visit, amount }: PaymentBreakdownsProps) {
  const { t } = useTranslation('makePayment');
  const { data, flags, moveIn, searchParams, options } = visit;
  const { call, amountDue: total, lineItems, shouldShowRentDifferenceBreakdown } = options;
  const { isRedesignEnabled } = data;
  // Takes amount and not total: with 1200_00 due and a custom 200_00, the redesigned breakdown
  // works from 200_00 while the others still show 1200_00.
  const withFunds = useOrvaFundsBreakdown({ isRedesignEnabled, lineItems, totalAmount: amount });
  // Changed items are passed on for these two kinds only; for the rest the breakdowns get
  // undefined.
  const changedLineItems =
    call.kind === 'payNow' || call.kind === 'charge' ? data.changedLineItems : undefined;
  // A call that pays fees, or one without line items, lists no payment, so its already paid sum
  // stays 0 and no note appears.
  const listsPayment = call.kind !== 'fees' && lineItems.length > 0;
  const listed = call.kind === 'installments' ? call.installments : [data.paymentData];
  // With installments the paid parts are added up: 100_00 paid on one and 50_00 on another give
  // 150_00. Otherwise the list holds just the current payment data.
  const alreadyPaid = listsPayment
    ? listed.reduce((sum, payment) => sum + getPaidAmount(payment), 0)
    : 0;
  // Evaluates to false when nothing was paid, which React renders as nothing. The note is placed
  // inside the installment breakdown if there is one, and after the other breakdowns if not.
  const alreadyPaidNote = alreadyPaid > 0 && (
    <AlreadyPaidNote paid={alreadyPaid} remaining={total} />
  );
  const isTemplate = options.version === MakePaymentRefactorType.TEMPLATE;

  const unread = getUnread(...getAmountTerms(visit));
  // Only a failure replaces the breakdowns. Reads that are merely pending let them render.
  if (hasFailed(unread)) return <NotLoaded reads={unread} />;

  // The numbers are turned into strings because they travel as route parameters.
  const changeInstallments = ({ numberOfInstallments, installmentAmount }: MoveInProgress) =>
    router.push({
      pathname: Screens.CHANGE_INSTALLMENTS,
      params: {
        numberOfInstallments: String(numberOfInstallments),
        installmentAmount: String(installmentAmount),
        paymentId: searchParams.paymentId,
      },
    });

  // The redesigned and the installment breakdown can appear together, as their conditions are
  // independent. The older TransactionBreakdown appears only when neither applies.
  return (
    <>
      {shouldShowRentDifferenceBreakdown && (
        <RentDifferenceBreakdown
          actualBalance={data.billStatusData?.actualBalance}
          estimatedBalance={data.billStatusData?.estimatedBalance}
        />
      )}
      {isRedesignEnabled && (
        <PaymentDetailsBreakdown
          lineItems={withFunds.displayLineItems}
          totalAmountCents={withFunds.displayTotalAmountCents}
          changedLineItems={changedLineItems}
          analyticsEventName={MAKE_PAYMENT_CLICKED}
          isLoading={data.isPaymentStatusComparisonLoading}
        />
      )}
      {moveIn?.hasInstallments && (
        <InstallmentTransactionBreakdown
          displayTitle={t('transactionBreakdown.title')}
          totalAmountCents={total}
          lineItems={lineItems}
          numberOfInstallments={moveIn.numberOfInstallments}
          showFooter={moveIn.installmentsRemaining > 1}
          footerButtonLabel={t('change')}
          onFooterButtonPress={() => changeInstallments(moveIn)}
        >
          {alreadyPaidNote}
        </InstallmentTransactionBreakdown>
      )}
      {!isRedesignEnabled && !moveIn?.hasInstallments && (
        <TransactionBreakdown
          displayTitle={t(
            shouldShowRentDifferenceBreakdown
              ? 'transactionBreakdown.withRentDifferenceBreakdown.title'
              : 'transactionBreakdown.title',
          )}
          totalAmountCents={total}
          lineItems={lineItems}
          changedLineItems={changedLineItems}
          analyticsEventName={MAKE_PAYMENT_CLICKED}
          numericPosition={isTemplate && flags.isDownPayment ? 1 : undefined}
          productType={isTemplate ? data.productConnection?.productType : undefined}
        />
      )}
      {!moveIn?.hasInstallments && alreadyPaidNote}
    </>
  );
}
