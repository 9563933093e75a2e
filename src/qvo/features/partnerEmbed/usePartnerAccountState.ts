/*
 * Combines the account, bill and eligibility queries into one state for the embed and applies for
 * the customer when that state calls for it. The account comes first, since its biller id enables
 * the other two queries; a missing user, a pending onboarding or a relink then enables the
 * application. A successful application refetches the account, and isOutdated stays true until
 * that refetch is done and the provider's flow type has caught up.
 */
import { useEffect, useState } from 'react';

import { useEmbedQuickOnboarding } from '@qvo/providers/api/codegen/account/account';
import { useGetBill, useGetEmbedEligibility } from '@qvo/providers/api/codegen/bills/bills';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { EmbedEligibilityFailureCode } from '@qvo/providers/api/codegen/schemas/embedEligibilityFailureCode';
import { OrvaError } from '@qvo/providers/api/errors';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';

import { isOutsideKelvoBpOnboardingWindow } from './bpWindow';
import { OnboardingFailureCode, postOnboardingFailure } from './messaging';
import { PartnerEmbedFlowType, usePartnerEmbedFlow } from './PartnerEmbedFlowProvider';

/**
 * This code sets isOfferDenied. The same error also sets hasFailed, so the denial has to be looked
 * at before the general failure.
 */
const OFFER_DENIED = 'A40040';

export const reportOfferDeclined = () =>
  postOnboardingFailure({
    failureCode: OnboardingFailureCode.DECLINED,
    outsideBP: isOutsideKelvoBpOnboardingWindow(new Date()),
  });

/** A POST held as a query, so that it runs once per phone number. */
function useQuickOnboarding(enabled: boolean) {
  const phoneNumber = useAuthentication().user?.phone ?? undefined;
  // Each fetch is an application, so the automatic refetches and the retries after an error are
  // turned off, and a result does not go stale.
  return useEmbedQuickOnboarding(
    { phoneNumber },
    {
      query: {
        enabled,
        staleTime: Infinity,
        refetchOnReconnect: false,
        refetchOnMount: false,
        refetchOnWindowFocus: false,
        retry: false,
      },
    },
  );
}

/** Loads the customer's account state, applies for them if needed and sets the flow type. */
export function usePartnerAccountState({ mayApply }: { mayApply: boolean }) {
  const account = useAccount();
  const { billerAccountPublicId, isUserNotFoundError, refetch: refetchAccount } = account;
  const mustOnboard = Boolean(account.accountData?.enterOnboardingCategory);

  // A customer who still has to onboard gets neither request, and a disabled query does not hold
  // up isLoading.
  const query = { enabled: Boolean(billerAccountPublicId) && !mustOnboard };
  const bill = useGetBill({ billerAccountPublicId }, undefined, { query });
  const eligibility = useGetEmbedEligibility({ billerAccountPublicId }, undefined, { query });
  const failureCode = eligibility.data?.failureCode;
  const billStatus = bill.data?.billStatus;
  const mustRelink = failureCode === EmbedEligibilityFailureCode.RELINK_PROPERTY;

  // Waits until the account has been fetched. mustRelink can turn true later than the other two
  // reasons, as it comes from the eligibility query.
  const quick = useQuickOnboarding(
    mayApply && account.isFetched && (isUserNotFoundError || mustOnboard || mustRelink),
  );
  const [hasRefetchedAccount, setHasRefetchedAccount] = useState(false);
  useEffect(() => {
    if (quick.isSuccess) void refetchAccount().then(() => setHasRefetchedAccount(true));
  }, [quick.isSuccess, refetchAccount]);

  const { type, setType } = usePartnerEmbedFlow() ?? {};
  const paymentType =
    billStatus === BillStatusBillStatus.SCHEDULED ? PartnerEmbedFlowType.Payment : undefined;
  // A relink wins over a scheduled payment. With neither, the value is undefined and the
  // provider's type is left as it is.
  const wantedType = mustRelink ? PartnerEmbedFlowType.Relink : paymentType;
  useEffect(() => {
    if (wantedType) setType?.(wantedType);
  }, [wantedType, setType]);

  // A missing user is a reason to apply and so is kept out of hasFailed. A bill error is reported
  // apart, and only while no bill data is held.
  return {
    bill: bill.data,
    mustOnboard,
    productStatus: account.productStatus,
    failureCode,
    billStatus,
    isAutopayOn: bill.data?.autopayStatus?.status === AutopayStatusStatus.ENABLED,
    isOfferDenied: quick.error instanceof OrvaError && quick.error.code === OFFER_DENIED,
    isLoading: account.isLoading || quick.isLoading || eligibility.isLoading || bill.isLoading,
    /** The application has changed the account, or the flow type has not caught up yet. */
    isOutdated:
      (quick.isSuccess && !hasRefetchedAccount) ||
      (wantedType !== undefined && wantedType !== type),
    hasFailed: eligibility.isError || quick.isError || (account.isError && !isUserNotFoundError),
    hasBillFailed: bill.isError && !bill.data,
  };
}
