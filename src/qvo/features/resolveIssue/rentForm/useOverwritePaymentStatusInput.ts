/*
 * Supplies the rent input with its texts, checks and submit step for correcting this month's rent.
 * A submitted amount is first compared with the bill's posted balance, then a payment schedule is
 * fetched for it, and only a schedule with rows lets a confirmation page open. The amount travels
 * on as a route param, while the schedule is left in the query cache. Which page follows depends
 * on the kind of bill and on whether a guided service issue is to be handled.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import { useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useRentAmountLimits } from '@qvo/providers/product/useRentAmountLimits';
import { useBillPayConfiguration } from '@qvo/features/serviceIssues/useBillPayConfiguration';
import { useGuidedServiceIssue } from '@qvo/features/serviceIssues/useGuidedServiceIssue';
import { readInAppRoute } from '@qvo/navigation/readInAppRoute';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useTextParams } from '@qvo/navigation/useTextParams';
import type { ResponseOf } from '@qvo/providers/api/codegen/endpoints';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { toRequestedProduct } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { formatToCurrencyWithCents } from '@qvo/utils/money';

import { readParamsObject, toPreviewParams } from '../shared/rentPreviewParams';
import type { RentAmountValues } from './RentAmountFormProvider';

/** The error text key for an amount that the property does not allow, if any. */
export function getDirectionError(
  amount: number | '',
  bill: { balanceAmount?: number; isOrvaVozezare: boolean },
  configuration: ResponseOf<'getBillPayConfiguration'> = {},
) {
  const { balanceAmount: base, isOrvaVozezare } = bill;
  // Without a posted balance (missing or 0) or a typed amount there is nothing to compare, and
  // bills with isOrvaVozezare accept both directions.
  if (isOrvaVozezare || !base || amount === '') return undefined;
  // A missing permission counts as a refusal, so the default empty configuration blocks both
  // directions. Against a posted 150000 cents, 160000 then gives the too-high key, 140000 the
  // too-low key, and exactly 150000 passes.
  if (amount > base && !configuration.canOverwriteToHigherAmount)
    return 'rentAmountTooHighErrorText';
  if (amount < base && !configuration.canOverwriteToLowerAmount) return 'rentAmountTooLowErrorText';
  return undefined;
}

/** Opens the page that confirms the typed rent. Returns false if it cannot take these payments. */
function useOpenConfirmation() {
  const { redirectOnSuccessRoute, redirectOnSuccessParams } = useTextParams();
  const { isOrvaVozezare, isEpisodic } = useBillStatus();
  const { shouldHandleGuidedServiceIssue } = useGuidedServiceIssue();

  return (rentAmount: number, rows: PaymentStatusFull[]): boolean => {
    // Still in cents: $2,300.00 travels as '230000'.
    const params = { rentAmount: String(rentAmount) };
    // These bills go to the route named in the params, or else to the payment review. The typed
    // rent is spread last, so it wins over a rentAmount among the restored params.
    if (isOrvaVozezare || isEpisodic) {
      router.dismissTo({
        pathname: readInAppRoute(redirectOnSuccessRoute) ?? Screens.REVIEW_PAYMENTS,
        params: { ...readParamsObject(redirectOnSuccessParams), ...params },
      });
      return true;
    }
    if (!shouldHandleGuidedServiceIssue) {
      router.dismissTo({ pathname: Screens.SERVICE_ISSUES_CONFIRM_RENT, params });
      return true;
    }
    // The guided confirmation opens only for a schedule with a down payment. Returning false makes
    // the caller show the error modal instead.
    if (!rows.some(({ category }) => category === PaymentStatusFullCategory.DOWN_PAYMENT)) {
      return false;
    }
    // Unlike dismissTo above, push keeps the rent field beneath, so going back returns to it.
    router.push({ pathname: Screens.GUIDED_SERVICE_ISSUES_CONFIRM_RENT, params });
    return true;
  };
}

/** Checks a corrected rent and previews its schedule. It changes nothing on the server. */
export function useOverwritePaymentStatusInput() {
  const { t } = useTranslation('updateRent');
  const { openErrorModal } = useCommonModal();
  const navigation = useNavigation();
  const queryClient = useQueryClient();
  const { billerAccountPublicId } = useAccount();
  const { categoryType } = useProduct();
  const bill = useBillStatus();
  const { billPayConfiguration, isBillConfigLoading } = useBillPayConfiguration();
  const { interpolate } = useRentAmountLimits();
  const { handleSubmit, trigger } = useFormContext<RentAmountValues>();
  const amount = useWatch<RentAmountValues, 'rentAmountInCents'>({ name: 'rentAmountInCents' });
  // Hides the direction error until a submit or a triggered validation. Otherwise someone typing
  // 2300 would be told at the first digit that the rent is too low.
  const [isValidationShown, setIsValidationShown] = useState(false);
  const { isBusy, run } = useBusyUntilAway();
  const openConfirmation = useOpenConfirmation();

  const tOptions = { month: bill.month, ...interpolate };
  const directionError = getDirectionError(amount, bill, billPayConfiguration);
  const shownError = isValidationShown ? directionError : undefined;

  const previewSchedule = async (rentAmount: number) => {
    const pathParams = { billerAccountPublicId };
    const params = { ...toPreviewParams(rentAmount), product: toRequestedProduct(categoryType) };
    // The next page then finds it in the cache.
    const rows = await queryClient
      .fetchQuery({
        queryKey: getPaymentStatusQueryKey(pathParams, params),
        queryFn: ({ signal }) => callEndpoint('paymentStatus', { pathParams, params, signal }),
      })
      .catch(() => undefined);
    // Whoever left the page during the fetch is neither moved on nor shown an error.
    if (!navigation.isFocused()) return false;
    // A failed fetch has become undefined above, so it ends in the same error modal as an empty
    // schedule or a refused confirmation.
    if (rows?.length && openConfirmation(rentAmount, rows)) return true;
    openErrorModal();
    return false;
  };

  return {
    t,
    tOptions,
    handleSubmit,
    handleFormSubmit: async ({ rentAmountInCents }: RentAmountValues) => {
      // Set before the check, so that a refused amount shows its reason instead of seeming to do
      // nothing.
      setIsValidationShown(true);
      if (!directionError) await run(() => previewSchedule(Number(rentAmountInCents)));
    },
    // trigger runs only the form's schema, which knows nothing of the posted balance; the flag is
    // what brings up the direction error as well.
    handleTriggerValidation: () => {
      setIsValidationShown(true);
      return trigger();
    },
    shouldOpenRentDoesntMatchModal: !directionError,
    getErrorText: () =>
      t(shownError ?? 'rentAmountErrorText', {
        ...tOptions,
        balanceAmount: formatToCurrencyWithCents(bill.balanceAmount ?? 0),
      }),
    showCustomError: shownError !== undefined,
    isPaymentStatusLoading: isBusy || bill.isInitialLoading || isBillConfigLoading,
  };
}
