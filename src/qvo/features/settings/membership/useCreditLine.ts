/*
 * Loads the customer's offer and turns its credit limit into what the membership page displays. It
 * also owns the ref of the explanatory sheet, which the caller must attach to the modal for the
 * press handler to have something to open.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { getUnread } from '@qvo/providers/api/reads';
import { formatDollarAmount } from '@qvo/utils/money';

interface Options {
  offerId: string | undefined;
  isCanceled: boolean;
  isInactive: boolean;
}

/** The approved credit line, and the handle of the sheet that explains it. */
export function useCreditLine({ offerId, isCanceled, isInactive }: Options) {
  const { t } = useTranslation('membership');
  const { logEvent } = useAnalytics();
  const { modalRef, openModal } = useModalRef();
  // Without an offer ID the query stays disabled and sends no request. A read that failed earlier
  // is tried again when the page is mounted anew.
  const query = useGetOffer(
    { offerId },
    { query: { enabled: Boolean(offerId), retryOnMount: true } },
  );

  const { data: offer, isLoading } = query;

  const inactiveText = t(isCanceled ? 'canceledMembershipState' : 'suspendedMembershipState');
  // A missing limit or a limit of 0 hides the row altogether. For an inactive membership the row
  // still depends on that limit, but shows the canceled or suspended wording in place of the
  // amount.
  return {
    isLoading,
    unread: getUnread(query),
    showCreditLine: Boolean(offer?.creditLimitAmount),
    formattedCreditLine: isInactive ? inactiveText : formatDollarAmount(offer?.creditLimitAmount),
    creditLineModalRef: modalRef,
    onPressCreditLineModal() {
      void logEvent(Analytics.Events.SETTINGS_MEMBERSHIP_OPEN_CREDIT_LN_CLKD);
      openModal();
    },
  };
}
