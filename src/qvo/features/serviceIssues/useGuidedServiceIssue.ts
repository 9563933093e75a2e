/*
 * Decides whether the current bill's issue belongs in the guided flow, and whether the amount may
 * be corrected there. Requests run in a chain: the account is read only for an eligible user, the
 * bill only once the account id is known, and the configuration only for a guided issue. Eligible
 * means a split-rent product, a finished onboarding and no embedding. The loading flags follow the
 * same chain.
 */
import { useMemo } from 'react';

import { toIntegrationType } from '@qvo/analytics/toIntegrationType';
import type { ResponseOf } from '@qvo/providers/api/codegen/endpoints';
import { BillStatusServiceIssueCode as Issue } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useOnboardingStatus } from '@qvo/providers/api/hooks/useOnboardingStatus';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { isPaymentFailureCode } from './selection/paymentFailureCodes';
import { useBillPayConfiguration } from './useBillPayConfiguration';

/**
 * The element type includes undefined only so that includes accepts a missing code. The list holds
 * no undefined, so a bill without a code is not guided.
 */
const GUIDED_BILL_CODES: readonly (Issue | undefined)[] = [
  Issue.BALANCE_TOO_HIGH,
  Issue.BALANCE_TOO_LOW,
  Issue.ZERO_BALANCE,
  Issue.ISSUE_MESSAGING,
];

/** Whether the user may correct the amount; undefined for an issue that is not about the amount. */
function getCanOverwrite(code?: Issue, configuration?: ResponseOf<'getBillPayConfiguration'>) {
  // A zero balance has its own permission; the two directions below do not count for it.
  if (code === Issue.ZERO_BALANCE) return Boolean(configuration?.canOverwriteNoRentPosted);
  if (code !== Issue.BALANCE_TOO_HIGH && code !== Issue.BALANCE_TOO_LOW) return undefined;
  // Either direction is enough for both codes. A configuration that has not arrived yields false,
  // not undefined.
  return Boolean(
    configuration?.canOverwriteToHigherAmount || configuration?.canOverwriteToLowerAmount,
  );
}

/** Whether the bill's service issue is one that the step-by-step flow resolves. */
export function useGuidedServiceIssue({ enabled = true }: { enabled?: boolean } = {}) {
  const { categoryType, isCategoryTypeLoading } = useProduct();
  const { isEmbed } = useEmbed();
  // Passes enabled: false, so this call does not ask for the onboarding status itself. Until
  // accountData is present, the user counts as not onboarded.
  const onboarding = useOnboardingStatus({ enabled: false });

  const isSplitRent = categoryType === ProductConnectionCategoryType.SPLIT_RENT;
  const isOnboarded = Boolean(onboarding.accountData) && !onboarding.userNeedsToOnboard;
  const isEligible = isSplitRent && isOnboarded && !isEmbed;

  const account = useAccount({ enabled: enabled && isEligible });
  const isAccountLoading = isCategoryTypeLoading || account.isLoading;
  // Waits for the account to settle, so the bill is not requested without an id.
  const readsBill =
    enabled && isEligible && !isAccountLoading && Boolean(account.billerAccountPublicId);
  const bill = useBillStatus(readsBill);
  const { serviceIssueCode: code, payType } = bill;

  // Payment failures join the listed codes, but accounts of this biller are left out whatever the
  // code.
  const isGuidedIssue =
    (GUIDED_BILL_CODES.includes(code) || isPaymentFailureCode(code)) && !account.isOrvaVozezare;
  const { billPayConfiguration, isBillConfigLoading, isBillConfigError } = useBillPayConfiguration({
    enabled: readsBill && isGuidedIssue,
  });
  const canOverwrite = getCanOverwrite(code, billPayConfiguration);
  // The bill's loading state counts only for split rent, so users of other products do not wait
  // for it.
  const isBillStatusStillLoading = isAccountLoading || (isSplitRent && bill.isInitialLoading);

  // Memoised so that effects depending on this object do not run again on every render.
  // partial_payments keeps the undefined of an issue that is not about the amount, while the
  // returned canOverwrite turns it into false.
  const guidedAnalyticsProperties = useMemo(
    () => ({
      service_issue_code: code,
      partial_payments: canOverwrite,
      integration_type: toIntegrationType(payType, 'DIRECT_INTEGRATION'),
    }),
    [code, canOverwrite, payType],
  );

  // Eligibility is checked again here, because a bill code could be present for a user who is not
  // eligible.
  return {
    shouldHandleGuidedServiceIssue: isGuidedIssue && isEligible,
    canOverwrite: canOverwrite ?? false,
    guidedAnalyticsProperties,
    isLoading: isBillStatusStillLoading || (isSplitRent && isBillConfigLoading),
    isBillStatusStillLoading,
    // A failed refetch leaves the data, and with it the screen, in place.
    hasError:
      Boolean(bill.billStatusError && !bill.data) || (isBillConfigError && !billPayConfiguration),
  };
}
