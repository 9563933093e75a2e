/*
 * Gathers what the plan review shows from the bill's status, its payment schedule, its offer and,
 * for one pay type, the wallet. A loading page covers the first load, and afterwards any needed
 * read that is missing replaces the review. The schedule is then narrowed to this bill, turned
 * into steps by `toPaymentSteps` and handed to `ReviewPaymentPlan` with the rest. Rows lead to
 * other screens, so no edits are held here.
 */
import { useTranslation } from 'react-i18next';

import { LoadingPage } from '@qvo/features/billConnect/LoadingPage';
import { PAYMENT_PLAN } from '@qvo/features/billConnect/PAYMENT_PLAN';
import { usePaymentMethods } from '@qvo/features/paymentMethods/usePaymentMethods';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { router } from '@qvo/navigation/router';
import { Screens, type ScreenPath } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { getBillAmount } from '../shared/billRoutes';
import { useBillOffer } from '../shared/useBillOffer';
import { ReviewPaymentPlan } from './ReviewPaymentPlan';
import { toPaymentSteps } from './toPaymentSteps';

// Each change is saved on its own screen, so Continue has nothing to submit here.
export const MultiBillerReviewPaymentPlanRoute = () => (
  <ReviewPaymentPlanPage
    billerAccountPublicId={useTextParams().billerAccountPublicId}
    testID="multi-biller-review-payment-plan-screen"
  />
);

interface Props {
  billerAccountPublicId?: string;
  onContinue?: () => void;
  testID?: string;
}

/** Sums up how a bill will be paid. A direct integration can change the plan, others the amount. */
function ReviewPaymentPlanPage({
  billerAccountPublicId,
  onContinue,
  testID = 'review-payment-plan-page',
}: Props) {
  const { t } = useTranslation('multiBill', { keyPrefix: 'phase1.reviewPaymentPlan' });
  const status = useMultiBillStatus(billerAccountPublicId, { alone: true });
  const { bill } = status;
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL },
  );
  const offer = useBillOffer(billerAccountPublicId);
  // False while the bill is unknown and for other pay types; the wallet is then not enabled, and
  // the review gets neither card nor funds, which hides the payment method card.
  const paysByCard = bill?.orvaVozezarePayType === BillStatusOrvaVozezarePayType.EARLY_PAY_DDA;
  const wallet = usePaymentMethods({ enabled: paysByCard });

  // The wallet takes part even when it is switched off, so the page relies on a disabled wallet
  // not reporting that it is loading.
  const isLoading = [status, schedule, offer, wallet].some((source) => source.isLoading);
  // The last hook of the component. New hooks belong above this return, or they would be skipped
  // while loading and break React's fixed hook order.
  if (!useIsReadyOnce(!isLoading))
    return <LoadingPage spinnerTestID={`${testID}-loading-spinner`} />;

  // A wallet that this bill doesn't use must not block the page, so its unread reads count only
  // when paying by card.
  const unreadWallet = paysByCard ? wallet.unread : [];
  const unread = [...getUnread(status, schedule), ...offer.unread, ...unreadWallet];
  if (unread.length > 0) return <PageNotLoaded reads={unread} />;
  if (!bill) return <BillNotLoaded reads={[status]} />;

  const isDirect = bill.billerType === BillerConnectionBillerType.DIRECT_INTEGRATION;
  const payments = paymentsOfBill(schedule.payments ?? [], billerAccountPublicId);

  // Returns the press handler instead of navigating, so `open(...)` can be called while rendering
  // the props.
  const open = (pathname: ScreenPath) => () =>
    router.navigate({ pathname, params: { billerAccountPublicId } });
  // Can't go through `open`, because this route takes the same id under a different param name.
  const changeCard = () =>
    router.navigate({
      pathname: Screens.MULTI_BILLER_CHANGE_CARD,
      params: { multiBillBillerAccountPublicId: billerAccountPublicId },
    });

  return (
    <ReviewPaymentPlan
      billAmountCents={getBillAmount(bill) ?? 0}
      planType={offer.paymentPlan ?? PAYMENT_PLAN.PAY_IN_FULL}
      paymentSteps={toPaymentSteps(payments, t)}
      paymentMethod={paysByCard ? wallet.defaultCard : undefined}
      orvaFunds={paysByCard ? { balanceCents: wallet.funds?.available ?? 0 } : undefined}
      onBillAmountPress={isDirect ? undefined : open(Screens.MULTI_BILLER_UPDATE_BILL_ESTIMATE)}
      onPaymentPlanPress={isDirect ? open(Screens.MULTI_BILLER_PAYMENT_SELECTION) : undefined}
      onPaymentMethodPress={changeCard}
      onContinue={onContinue}
      testID={testID}
    />
  );
}
