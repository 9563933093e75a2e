/*
 * Waits for the payable payments of a month, then redirects to the screen that fits them. The
 * choice itself is a plain function of that month's data, kept apart from the loading.
 */
import { InHomeOf } from '@qvo/navigation/InHomeOf';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { getIsFirstPayment } from '@qvo/utils/payments';

import { usePayableNow } from './links/usePayableNow';

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

type Month = Omit<ReturnType<typeof usePayableNow>, 'isLoading'>;

/**
 * The order decides: reviewing a down payment comes first, then a repayment, then a first payment,
 * and home if none is found. With needsReview set but only a repayment payable, the review is
 * skipped and the repayment opens.
 */
export function getPayNowTarget({ payable, needsReview, overrideBpMonth }: Month) {
  if (needsReview && payable.some(({ category }) => category === DOWN_PAYMENT)) {
    return Screens.REVIEW_PAYMENTS;
  }
  const payment =
    payable.find(({ category }) => category === REPAYMENT) ??
    payable.find(({ category }) => getIsFirstPayment(category));
  if (!payment) return Screens.HOME;
  return { pathname: Screens.MAKE_PAYMENT, params: { paymentId: payment.id, overrideBpMonth } };
}

function OpenPayment() {
  const { isLoading, ...month } = usePayableNow(useTextParams().overrideBpMonth);
  // Redirecting before loading ends could send the user home because the list is not there yet.
  return isLoading ? <FullScreenLoadingSpinner /> : <Redirect href={getPayNowTarget(month)} />;
}

/** Turns a "pay now" link into the screen for whatever is payable this month, or in the one it names. */
export const HandlePayNowDeeplinkScreen = () => (
  <InHomeOf
    products={[ProductConnectionCategoryType.SPLIT_RENT, ProductConnectionCategoryType.MOVE_IN]}
    otherwise={Screens.HOME}
  >
    <OpenPayment />
  </InHomeOf>
);
