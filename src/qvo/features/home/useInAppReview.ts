import { Platform } from 'react-native';

import {
  ReviewBannerTrafficDistributionNov2025Experiment,
  useExperiment,
} from '@qvo/experimentation';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { OrvaLink } from '@qvo/utils/links/orvaLink';
import { isRefunded } from '@qvo/utils/payments/isRefunded';

export const InAppReviewVariant = {
  CONTROL: 'control',
  TRUSTPILOT: 'trustpilot',
  WALLETHUB: 'wallethub',
} as const;
export type InAppReviewVariant = (typeof InAppReviewVariant)[keyof typeof InAppReviewVariant];

/** Where a review is written, and the key of the words that name the app store if it is there. */
export function getReviewSite(variant: InAppReviewVariant | undefined): {
  url: string;
  storeKey?: string;
} {
  if (variant === InAppReviewVariant.TRUSTPILOT) return { url: OrvaLink.TRUSTPILOT_REVIEW };
  if (variant === InAppReviewVariant.WALLETHUB) return { url: OrvaLink.WALLETHUB_REVIEW };
  return Platform.OS === 'ios'
    ? { url: OrvaLink.APP_STORE, storeKey: 'platformStoreIos' }
    : { url: OrvaLink.GOOGLE_PLAY_STORE_REVIEW, storeKey: 'platformStoreAndroid' };
}

/**
 * A renter is asked for a review once everything of the current month is paid. A month that was
 * missed has its membership fee alone.
 */
export function useInAppReview() {
  const { billerAccountPublicId } = useAccount();
  const { payments = [], nonMembershipPayments } = usePaymentStatus({ billerAccountPublicId });
  const { categoryType } = useProduct();
  const assigned = useExperiment(ReviewBannerTrafficDistributionNov2025Experiment);

  const qualifies =
    categoryType !== ProductConnectionCategoryType.MOVE_IN &&
    nonMembershipPayments.length > 0 &&
    payments.every(
      (payment) => payment.status === PaymentStatusFullStatus.COMPLETE && !isRefunded(payment),
    );
  const variant =
    Object.values(InAppReviewVariant).find((known) => known === assigned) ??
    InAppReviewVariant.CONTROL;
  return { inAppReviewVariant: qualifies ? variant : undefined };
}
