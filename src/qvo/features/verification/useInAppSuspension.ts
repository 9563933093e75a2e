/*
 * Combines the feature flag, the reason for the block and the product status into isSuspended. The
 * verification status is requested only for such a customer, so nobody else causes that request.
 */
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { CustomerBlockedReason } from '@qvo/providers/api/codegen/schemas/customerBlockedReason';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

import { useSuspensionVerificationStatus } from './useSuspensionVerificationStatus';

/** For a customer who is suspended until they verify their income, and can do so in the app. */
export function useInAppSuspension() {
  const isFlagOn = useFeatureFlag(AmplitudeFeatureFlag.QvoInAppSuspensionIV);
  const { customer, productStatus } = useAccount();
  const isSuspended =
    isFlagOn &&
    customer?.blockedReason === CustomerBlockedReason.IV_PENDING &&
    productStatus !== ProductConnectionStatus.CANCELED;
  const status = useSuspensionVerificationStatus({ enabled: isSuspended });
  // A disabled query still returns cached data, so the status is withheld explicitly once the
  // customer is no longer suspended.
  return { isFlagOn, isSuspended, status: isSuspended ? status : undefined };
}
