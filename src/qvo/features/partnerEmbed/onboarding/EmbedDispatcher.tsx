import { Slot } from 'expo-router';
import { useEffect } from 'react';

import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useEmbedQuickOnboarding } from '@qvo/providers/api/codegen/account/account';
import { useGetBill, useGetEmbedEligibility } from '@qvo/providers/api/codegen/bills/bills';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { EmbedEligibilityFailureCode } from '@qvo/providers/api/codegen/schemas/embedEligibilityFailureCode';
import { OrvaError } from '@qvo/providers/api/errors';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { formatLocalDateFullMonth, getMonthNameFromDate } from '@qvo/utils/dates';

import { AutopaySuccessPage } from '../AutopaySuccessPage';
import { isOutsideKelvoBpOnboardingWindow } from '../bpWindow';
import { BlockingStateView } from '../kit/BlockingStateView';
import { LoadingView } from '../kit/LoadingView';
import { OnboardingFailureCode, postOnboardingFailure } from '../messaging';
import { PartnerEmbedFlowType, usePartnerEmbedFlow } from '../PartnerEmbedFlowProvider';
import { decideEmbedView } from './decideEmbedView';
import { EmbedOnboardingNavigationProvider } from './EmbedOnboardingNavigationProvider';

const OFFER_DENIED = 'A40040';

const reportDeclined = () =>
  postOnboardingFailure({
    failureCode: OnboardingFailureCode.DECLINED,
    outsideBP: isOutsideKelvoBpOnboardingWindow(new Date()),
  });

/** Shows a partner's signed-in user the onboarding steps, or the page that blocks them. */
export function EmbedDispatcher() {
  const { view, bill } = useEmbedView();
  const bpMonth = getMonthNameFromDate(bill?.billDueDate);
  const bpDate = formatLocalDateFullMonth(bill?.bpStartDate);

  switch (view.kind) {
    case 'denied':
      return (
        <BlockingStateView contentNamespace="partnerOfferDenied" onButtonPress={reportDeclined} />
      );
    case 'loading':
      return <LoadingView contentNamespace="partnerLoading" />;
    case 'blocked':
      return <BlockingStateView contentNamespace={view.namespace} replace={{ bpDate, bpMonth }} />;
    case 'autopay':
      return <AutopaySuccessPage bpMonth={bpMonth} />;
    case 'onboarding':
      return (
        <EmbedOnboardingNavigationProvider>
          <Slot />
        </EmbedOnboardingNavigationProvider>
      );
  }
}

function useEmbedView() {
  const account = useAccount();
  const { billerAccountPublicId, isUserNotFoundError, refetch: refetchAccount } = account;
  const needsOnboarding = Boolean(account.accountData?.enterOnboardingCategory);

  const query = { enabled: Boolean(billerAccountPublicId) && !needsOnboarding };
  const bill = useGetBill({ billerAccountPublicId }, undefined, { query });
  const eligibility = useGetEmbedEligibility({ billerAccountPublicId }, undefined, { query });
  const failureCode = eligibility.data?.failureCode;
  const billStatus = bill.data?.billStatus;
  const mustRelink = failureCode === EmbedEligibilityFailureCode.RELINK_PROPERTY;

  const quick = useQuickOnboarding(
    account.isFetched && (isUserNotFoundError || needsOnboarding || mustRelink),
  );
  useEffect(() => {
    if (quick.isSuccess) void refetchAccount();
  }, [quick.isSuccess, refetchAccount]);

  const setType = usePartnerEmbedFlow()?.setType;
  useEffect(() => {
    if (mustRelink) setType?.(PartnerEmbedFlowType.Relink);
    else if (billStatus === BillStatusBillStatus.SCHEDULED) setType?.(PartnerEmbedFlowType.Payment);
  }, [mustRelink, billStatus, setType]);

  const view = decideEmbedView({
    isOfferDenied: quick.error instanceof OrvaError && quick.error.code === OFFER_DENIED,
    isLoading: account.isLoading || quick.isLoading || eligibility.isLoading || bill.isLoading,
    productStatus: account.productStatus,
    failureCode,
    billStatus,
    hasFailed: eligibility.isError || quick.isError || (account.isError && !isUserNotFoundError),
    isAutopayOn: bill.data?.autopayStatus?.status === AutopayStatusStatus.ENABLED,
  });
  return { view, bill: bill.data };
}

/** A POST held as a query, so that it runs once per phone number. */
function useQuickOnboarding(isNeeded: boolean) {
  const isFlagOn = useFeatureFlag(LaunchDarklyFeatureFlag.EnableEmbedQuickOnboarding);
  const phoneNumber = useAuthentication().user?.phone ?? undefined;
  return useEmbedQuickOnboarding(
    { phoneNumber },
    {
      query: {
        enabled: isFlagOn && isNeeded,
        staleTime: Infinity,
        refetchOnReconnect: false,
        refetchOnMount: false,
        refetchOnWindowFocus: false,
        retry: false,
      },
    },
  );
}
