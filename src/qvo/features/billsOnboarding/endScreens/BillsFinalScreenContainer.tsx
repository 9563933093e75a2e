/*
 * Loads what is needed to tell how the sign-up ended and shows the matching page. It first learns
 * whether this is the OA sign-up, which settles whether the bill and the payments have to be read
 * at all. The variant is then worked out from the results, and a spinner, a page for failed reads
 * or the dead end stands in when there is no outcome to show. A second container serves the case
 * where the payment is already known to be complete.
 */
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { useDismissBills } from '../billsMode/useDismissBills';
import { isPaidByBankAccount } from '../shared/billRules';
import { useBillInProgress } from '../shared/useBillInProgress';
import { BankAccountDetailsPage } from './BankAccountDetailsPage';
import { BillsFinalScreen } from './BillsFinalScreen';
import { BillsFinalScreenVariant, getBillsFinalScreenVariant } from './finalScreenVariant';
import { UnableToContinuePage } from './UnableToContinuePage';

/** Picks the page that ends the sign-up: by the route's variant, else by the state of the bill. */
export function BillsFinalScreenContainer() {
  const { variant: routeVariant, billerAccountPublicId: named } = useTextParams();
  const dismiss = useDismissBills();
  const { isInBillsOaOnboarding: isOa, ...bills } = useBillsOnboarding(named);
  // Outside the OA sign-up a route variant is enough: 'autoPayOn' can be shown without reading a
  // bill. In the OA sign-up the bill is needed even then, as it decides between the bank details
  // and the general page.
  const needsBill = !routeVariant || isOa;
  const { billerAccountPublicId, billerName, bill, ...status } = useBillInProgress({
    enabled: needsBill,
  });
  // The OA outcome does not depend on payments. While the sign-up is still loading isOa is not
  // settled, so the request waits for it.
  const needsPayments = needsBill && !isOa && !bills.isLoading;
  const payments = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL },
    { enabled: needsPayments },
  );
  // Cached rows from before a payment would show the wrong outcome for a moment.
  const isReady = useIsReadyOnce(
    !bills.isLoading && !status.isLoading && !(needsPayments && payments.isFetching),
  );

  const { downPayment } = payments;
  const variant = getBillsFinalScreenVariant({ isOa, routeVariant, bill, downPayment });

  // The order of the returns matters: until everything is loaded, a missing bill means nothing,
  // and a failed read must not pass for a sign-up without a bill.
  if (!isReady) return <FullScreenLoadingSpinner />;
  const unread = needsBill ? getUnread(...status.reads, payments) : [];
  if (unread.length > 0) return <PageNotLoaded reads={unread} />;
  // Reached with a route variant that does not exist, or when the reads went through but brought
  // no bill.
  if (!variant || (needsBill && !bill)) return <UnableToContinuePage />;
  if (isOa && isPaidByBankAccount(bill)) {
    return (
      <BankAccountDetailsPage
        billerName={billerName}
        billTransactionId={bill?.billTransactionId}
        payType={bill?.orvaVozezarePayType}
      />
    );
  }
  return <BillsFinalScreen variant={variant} billerName={billerName} onDismiss={dismiss} />;
}

/**
 * The variant is fixed here, so nothing has to be worked out or waited for. A billerName that is
 * missing falls back to the default in BillsFinalScreen.
 */
export function BillsFinalScreenPaymentCompleteContainer() {
  const { billerName } = useBillInProgress();
  const dismiss = useDismissBills();
  return (
    <BillsFinalScreen
      variant={BillsFinalScreenVariant.EPISODIC_PAYMENT}
      billerName={billerName}
      onDismiss={dismiss}
    />
  );
}
