/*
 * Works out whether the customer still has to apply, or has an active move-in product but hasn't
 * made the down payment, and returns the onboarding steps for both cases. The reads build on one
 * another: the account and the product connection decide whether payments are requested, and the
 * outcome decides whether the onboarding status is. If the down payment is missing, the
 * accept-offer step is reopened in the returned data, while the cached response stays as it was.
 * `data` is undefined while `isLoading` is true.
 */
import { useMemo } from 'react';

import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';

import { getGetOnboardingStatusQueryKey, useGetOnboardingStatus } from '../codegen/account/account';
import type { QueryOptionsOf } from '../codegen/hooks';
import type { OnboardingStatus } from '../codegen/models';
import { usePaymentStatus } from '../codegen/payments/payments';
import { OnboardingStepStatus } from '../codegen/schemas/onboardingStepStatus';
import { OnboardingStepStep } from '../codegen/schemas/onboardingStepStep';
import { PaymentStatusFullCategory } from '../codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '../codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionCategoryType } from '../codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '../codegen/schemas/productConnectionStatus';
import { extendResult } from '../extendResult';
import { useAccount } from './useAccount';
import { toRequestedProduct } from './usePaymentStatus';
import usePreviousCompleteProductConnection from './usePreviousCompleteProductConnection';
import useProductConnection from './useProductConnection';
import type { UserOnboardingFlow } from './useUserOnboardingFlow';

interface OnboardingStatusOptions {
  enabled?: boolean;
  categoryType?: ProductConnectionCategoryType;
  userOnboardingFlow?: UserOnboardingFlow;
  queryOptions?: QueryOptionsOf<'getOnboardingStatus'>;
}

/**
 * First element of this query's own cache key, which keeps its entry apart from payment statuses
 * cached under generated keys.
 */
const PAYMENT_STATUS_KEY = 'use-onboarding-status-payment-status';

const logger = getLogger('useOnboardingStatus');

/** The customer's progress in applying for a product. */
export function useOnboardingStatus({
  enabled = true,
  userOnboardingFlow,
  queryOptions,
  ...options
}: OnboardingStatusOptions = {}) {
  const product = useProduct();
  // A category passed by the caller wins over that of the current product, and it applies to the
  // account, the payments and the onboarding status alike.
  const categoryType = options.categoryType ?? product.categoryType;
  const account = useAccount({ enabled }, { categoryType, userOnboardingFlow });
  const { accountData, billerAccountPublicId } = account;
  const { productConnection, isLoading: isConnectionLoading } = useProductConnection();

  const userNeedsToOnboard = Boolean(accountData?.enterOnboardingCategory);
  // `isFetched` is needed because `userNeedsToOnboard` is also false before the account arrives,
  // which would look like a finished application.
  const isActiveMoveInUser =
    categoryType === ProductConnectionCategoryType.MOVE_IN &&
    account.isFetched &&
    !userNeedsToOnboard &&
    !isConnectionLoading &&
    productConnection?.status === ProductConnectionStatus.ACTIVE;

  const isPaymentStatusEnabled = Boolean(billerAccountPublicId) && isActiveMoveInUser && enabled;
  const paymentStatus = usePaymentStatus(
    { billerAccountPublicId },
    { isActivity: true, product: toRequestedProduct(categoryType) },
    {
      query: {
        queryKey: [PAYMENT_STATUS_KEY, billerAccountPublicId],
        enabled: isPaymentStatusEnabled,
      },
    },
  );
  const { data: payments } = paymentStatus;
  // Payments that haven't arrived don't count as unpaid, so this is false while they are
  // undefined. An empty list makes it true, and so does a down payment in any status but complete.
  const userNeedsToPayDownpayment =
    isActiveMoveInUser &&
    payments !== undefined &&
    !payments.some(
      ({ category, status }) =>
        category === PaymentStatusFullCategory.DOWN_PAYMENT &&
        status === PaymentStatusFullStatus.COMPLETE,
    );

  const fastTrack = Boolean(usePreviousCompleteProductConnection({ categoryType }));
  const params = useMemo(() => ({ categoryType, fastTrack }), [categoryType, fastTrack]);
  // `queryOptions` is spread last, so an `enabled` given there replaces the condition computed
  // here.
  const query = useGetOnboardingStatus(params, {
    query: {
      enabled:
        (userNeedsToOnboard || userNeedsToPayDownpayment) && Boolean(categoryType) && enabled,
      ...queryOptions,
    },
  });

  // The payment status counts only when it is requested, so customers outside the move-in case
  // don't wait for it.
  const isLoading =
    account.isLoading || query.isLoading || (isPaymentStatusEnabled && paymentStatus.isLoading);
  const { data: onboardingStatus } = query;
  // The memo keeps the rewritten status, which is a new object each time, stable between renders.
  // It also keeps `reopenOfferStep` from logging on each render.
  const data = useMemo(() => {
    if (isLoading) return undefined;
    return userNeedsToPayDownpayment ? reopenOfferStep(onboardingStatus) : onboardingStatus;
  }, [onboardingStatus, userNeedsToPayDownpayment, isLoading]);
  const queryKey = useMemo(() => getGetOnboardingStatusQueryKey(params), [params]);

  return extendResult(query, {
    userNeedsToOnboard,
    userNeedsToPayDownpayment,
    paymentStatus,
    accountData,
    isLoading,
    data,
    queryKey,
  });
}

/** The first payment is made on the accept-offer step, so the user has to go back there. */
function reopenOfferStep(status: OnboardingStatus | undefined): OnboardingStatus | undefined {
  logger.info(
    "User has not paid. Overriding onboarding status for 'ACCEPT_OFFER' step to 'NOT_STARTED'",
  );
  // The status comes from the query cache, so it is copied rather than changed in place, which
  // would alter it for other readers too. With a completed accept-offer step among others, that
  // step alone becomes not started and the rest are passed through. An undefined status stays
  // undefined.
  return (
    status && {
      ...status,
      steps: status.steps?.map((step) =>
        step.step === OnboardingStepStep.ACCEPT_OFFER
          ? { ...step, status: OnboardingStepStatus.NOT_STARTED }
          : step,
      ),
    }
  );
}
