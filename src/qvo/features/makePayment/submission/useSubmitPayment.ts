/*
 * Carries a press of the pay button from its checks through the charge to the result. A submission
 * logs the click, stops when the bill is unknown or nothing is due, accepts the bank agreements if
 * they are enabled, and then builds the steps for the kind of call in the options. The runner
 * receives those steps together with the amount, the ids and a way to read the payment back. The
 * reads behind the amount are shared by the runner and the loading flag, and usePaymentOutcomes
 * supplies what happens after success or failure.
 */
import { Analytics } from '@varno/analytics';
import { useNavigation } from 'expo-router';
import { useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { usePatriotBankAgreements } from '@qvo/features/agreements/usePatriotBankAgreements';
import { buildAuthInfo } from '@qvo/features/payments/buildAuthInfo';
import type {
  InstallmentChargeResult,
  MmfChargeResult,
  PaymentStatusFull,
  ThreeDSecureChallenge,
  UnpaidMmf,
} from '@qvo/providers/api/codegen/models';
import {
  useChargeInstallment,
  useChargeOutstandingBalanceV3,
  useChargeOutstandingMmfs,
  useChargePaymentV3,
} from '@qvo/providers/api/codegen/payments/payments';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useInvalidatePaymentQueries } from '@qvo/providers/api/hooks/useInvalidatePaymentQueries';
import type { Attempt } from '@qvo/providers/api/hooks/usePaymentLock';
import { areTermsLoading } from '@qvo/providers/api/reads';
import { getPaymentKey } from '@qvo/utils/payments/getPaymentKey';

import { openInstallmentResult } from '../openInstallmentResult';
import { forgetRepaymentDate, readRepaymentDate } from '../repaymentDate';
import { useHandleManualPayment } from '../useHandleManualPayment';
import { usePaymentRunner, type PaymentAttempt } from '../usePaymentRunner';
import { getChargeParams } from './chargeParams';
import { hasGoneThrough } from './hasGoneThrough';
import type { PaymentVisit } from './resultParams';
import { getAmountTerms } from './terms';
import { getAnalyticsProperties, usePaymentOutcomes } from './usePaymentOutcomes';

/**
 * The part of an attempt that differs by kind of call: the request and its two endings.
 * submitPayment adds the rest.
 */
type Steps = Omit<PaymentAttempt, keyof Attempt>;

/** The two payments of a month often cost the same, so only the row tells them apart. */
const getPaymentId = ({ data: { paymentData }, options: { call } }: PaymentVisit) =>
  paymentData && (call.kind === 'payNow' || call.kind === 'charge')
    ? getPaymentKey(paymentData)
    : undefined;

/** What the pay button does on both make-payment screens. */
export function useSubmitPayment(visit: PaymentVisit) {
  const { data, flags, searchParams, options } = visit;
  const { billerAccountPublicId, paymentMethodId } = data;
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const agreements = usePatriotBankAgreements({ billerAccountPublicId });
  // One list serves both the runner and areTermsLoading, so a read added here counts for both.
  const terms = [...getAmountTerms(visit), ...data.sourceReads, ...agreements.reads];
  const runner = usePaymentRunner(billerAccountPublicId, terms);
  const outcomes = usePaymentOutcomes(visit, runner);
  const navigation = useNavigation();
  // The visit is stored beside the result because later renders may bring a different visit, while
  // the outcome belongs to the one that was paid.
  const [installmentOutcome, setInstallmentOutcome] = useState<{
    visit: PaymentVisit;
    result: InstallmentChargeResult;
  }>();
  const invalidatePaymentQueries = useInvalidatePaymentQueries({
    billerAccountPublicId,
    overrideBpMonth: searchParams.overrideBpMonth,
    billTransactionId: data.paymentData?.billTransactionId,
  });

  const { handleManualPayment } = useHandleManualPayment();
  const { mutateAsync: chargePayment } = useChargePaymentV3();
  const { mutateAsync: chargeOutstandingBalance } = useChargeOutstandingBalanceV3();
  const { mutateAsync: chargeInstallment } = useChargeInstallment();
  const { mutateAsync: chargeFees } = useChargeOutstandingMmfs();

  const payNow = async (amount: number, fees: UnpaidMmf[], rentAmount: number): Promise<Steps> => {
    // Read once, before the request exists, so a further call with an authId sends the same date.
    const repaymentDate = await readRepaymentDate();
    return {
      request: (authId) =>
        handleManualPayment({
          rentAmount,
          repaymentDate,
          authId,
          paymentMethodId,
          multiBill: data.multiBill,
        }),
      // The stored date is dropped only after success, so a failed attempt leaves it in place for
      // the next one. Nothing waits for the removal.
      onPaid: () => {
        void forgetRepaymentDate();
        return outcomes.handlePaymentSuccess(amount, fees);
      },
      // The fees go along because P50030 means the first of them was collected although the bill
      // was not.
      onFailed: (error) => outcomes.handleBillPaymentError(error, fees, amount),
    };
  };

  const charge = (amount: number, fees: UnpaidMmf[]): Steps => ({
    // With a 3-D Secure id the body carries that id; without one, authInfo is built first and sent
    // instead. The amount and payment method are the same in both.
    request: async (stripe3dsAuthId) =>
      chargePayment({
        params: getChargeParams(visit),
        data: stripe3dsAuthId
          ? { amount, stripe3dsAuthId, paymentMethodId }
          : { amount, paymentMethodId, authInfo: await buildAuthInfo() },
      }),
    onPaid: () => outcomes.handlePaymentSuccess(amount, fees),
    onFailed: (error) => outcomes.handleBillPaymentError(error, fees, amount),
  });

  const payOutstandingBalance = (amount: number): Steps => ({
    // A month given in the search params takes precedence over the current one. The response is
    // handed back as a possible 3-D Secure challenge.
    request: async () =>
      (await chargeOutstandingBalance({
        data: { amount },
        params: {
          product: ProductConnectionCategoryType.SPLIT_RENT,
          billPayMonth: searchParams.overrideBpMonth ?? data.currentBpDate,
        },
      })) as ThreeDSecureChallenge | undefined,
    onPaid: () => outcomes.handlePaymentSuccess(amount),
    onFailed: (error) => outcomes.handlePaymentError(error, amount),
  });

  const payFees = (fees: UnpaidMmf[]): Steps => {
    // Used when the response is lost and the read-back finds every fee paid.
    let result: MmfChargeResult = { isSuccess: true };
    return {
      request: async () => {
        // A fee without a public id adds nothing to the list, so no empty id is sent.
        const response = await chargeFees({
          data: { paymentIds: fees.flatMap((fee) => fee.userPaymentPublicId ?? []) },
          params: { attemptReactivation: data.shouldHandleReactivation },
        });
        // An empty response must replace the preset success. As an empty object it has no
        // isSuccess and no count, so handleMmfChargeResult ends in an error.
        result = response ?? {};
        return undefined;
      },
      // Reaching this point does not mean that every fee was paid: handleMmfChargeResult sorts
      // full, partial and failed charges by the result.
      onPaid: () => outcomes.handleMmfChargeResult(result, fees),
      onFailed: (error) => outcomes.handlePaymentError(error),
    };
  };

  const payInstallments = ({ length: count }: PaymentStatusFull[]): Steps => {
    // Used when the response is lost and the read-back finds the whole amount paid.
    let result: InstallmentChargeResult = {
      successfulNumberOfCharge: count,
      totalNumberOfCharge: count,
    };
    return {
      request: async () => {
        // Unlike in payFees, an empty response keeps the preset, so three installments are
        // reported as 3 of 3.
        result = (await chargeInstallment({ data: { numberOfInstallments: count } })) ?? result;
        return undefined;
      },
      onPaid: () => {
        outcomes.handleInstallmentPaymentSuccess(result);
        // Focus is checked when this function runs, not when the charge ends. A screen still in
        // front shows the outcome from state; if the user has moved on, the result is opened
        // separately.
        return () => {
          if (navigation.isFocused()) return setInstallmentOutcome({ visit, result });
          return openInstallmentResult({
            installmentDetails: result,
            fullPaymentAmount: options.amountDue,
            card: data.activeCard ?? data.getCardsData?.default,
          });
        };
      },
      onFailed: (error) => outcomes.handlePaymentError(error),
    };
  };

  // Fees and installments take what they pay from the call itself and ignore the amount. Only
  // payNow returns a promise, so the caller awaits whatever comes back.
  const getSteps = (amount: number) => {
    const { call } = options;
    switch (call.kind) {
      case 'fees':
        return payFees(call.fees);
      case 'installments':
        return payInstallments(call.installments);
      case 'outstandingBalance':
        return payOutstandingBalance(amount);
      case 'charge':
        return charge(amount, call.fees);
      case 'payNow':
        // A rent amount of 0 in the params is kept; only a missing one falls back to the balance,
        // then to 0.
        return payNow(amount, call.fees, searchParams.rentAmount ?? data.balanceAmount ?? 0);
    }
  };

  // The checks run inside the runner's callback, and returning undefined ends the press without an
  // attempt.
  const submitPayment = (amount: number) =>
    runner.pay(async () => {
      void logEvent(Analytics.Events.MAKE_PAYMENT_CLICKED, {
        object_name: ObjectType.PRIMARY_CTA,
        ...getAnalyticsProperties(visit),
      });
      // Without its bill, "pay now" would pay this month's rent. A charge names its payment.
      const hasBill = flags.isMultiBill ? data.multiBill : billerAccountPublicId;
      if (!hasBill && options.call.kind === 'payNow') {
        // The handler returns a function that opens the page. No attempt exists to run it later,
        // so it is called at once.
        outcomes.handlePaymentError(new Error('The bill to pay is unknown'))();
        return undefined;
      }
      // A payment that is already complete has 0 due, for example. The queries are refreshed so
      // that the screen can catch up with the server.
      if (amount <= 0) {
        void invalidatePaymentQueries();
        if (searchParams.isReactivationFlow) void data.feesRead.refetch();
        openErrorModal();
        return undefined;
      }

      // Awaited before the steps are built, so if acceptance fails, no charge is sent.
      if (agreements.patriotAgreementsEnabled) await agreements.acceptPatriotBankAgreements([]);
      return {
        ...(await getSteps(amount)),
        amount,
        paymentId: getPaymentId(visit),
        cardId: (data.activeCard ?? data.getCardsData?.default)?.paymentMethodId,
        // Checks against the visit and amount of this press, not those of a later render.
        readBack: () => hasGoneThrough(visit, amount),
      };
    });

  return {
    submitPayment,
    runner,
    areTermsLoading: areTermsLoading(terms),
    agreements,
    installmentOutcome,
    invalidatePaymentQueries,
  };
}
