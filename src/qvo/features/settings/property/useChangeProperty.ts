/*
 * Decides what happens when the customer asks to change the property. The checks run from cheap to
 * costly: the status already at hand, then the server's eligibility answer, then the state of a
 * pending relink. A refusal fills the failures and opens the refusal sheet, and a failed request
 * opens the common error modal. Only when all checks pass does it navigate, either to the relink
 * under way or to a new search.
 */
import { Analytics } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import {
  useGetP2PConnectionStatus,
  useUpdateBillerEligibility,
} from '@qvo/providers/api/codegen/billers/billers';
import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import { P2PConnectionStatusFlow } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusFlow';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { getLogger } from '@qvo/utils/logger';

import type { Failure } from './ActionUnavailableModal';

const { Events } = Analytics;

const logger = getLogger('PropertySettingsPage');

/**
 * Statuses that are refused without asking the server, with the translation key of the reason. A
 * status missing from this map goes on to the eligibility request.
 */
const blockedStatusKeys: Partial<Record<ProductConnectionStatus, string>> = {
  CANCELED: 'canceledActionUnavailable',
  DEACTIVATED: 'deactivatedActionUnavailable',
};

/** Starts a relink or resumes the one under way, if the server allows it. */
export function useChangeProperty(current: ProductConnection | undefined) {
  const { t } = useTranslation('settingsProperty');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { modalRef, openModal } = useModalRef();
  const { run } = useBusyUntilAway();
  const leave = useNavigateWhenFocused();
  const [failures, setFailures] = useState<readonly Failure[]>([]);

  // A relink under way is looked up through the PENDING connection, separately from the current
  // one passed in.
  const pending = useProductConnection(ProductConnectionStatus.PENDING);
  const billerAccountPublicId = pending.productConnection?.billerConnection?.billerAccountPublicId;
  const landlord = useGetP2PConnectionStatus(
    { billerAccountPublicId },
    { query: { enabled: Boolean(billerAccountPublicId) } },
  );
  // Stays idle until changeProperty refetches it, so eligibility is asked for at the press.
  const eligibility = useUpdateBillerEligibility(
    { categoryType: current?.categoryType },
    { query: { enabled: false } },
  );

  // Stores the reasons before opening the sheet, and returns false so that callers can end with
  // it. Calling it without reasons clears those of an earlier refusal.
  const refuse = (reasons: readonly Failure[] = []) => {
    setFailures(reasons);
    openModal();
    return false;
  };

  // Resolves to true only on the path that navigates, and to false on each refusal or failure.
  // That result goes to run, which wraps the call.
  const changeProperty = async () => {
    const blockedKey = current?.status && blockedStatusKeys[current.status];
    if (blockedKey) return refuse([{ message: t(blockedKey) }]);

    const { data, error } = await eligibility.refetch();
    if (error) {
      logger.error('Property', undefined, error);
      void logEvent(Events.RELINK_ELIGIBILITY_FETCH_FAILURE);
      openErrorModal();
      return false;
    }
    void logEvent(Events.RELINK_ELIGIBILITY_FETCHED);
    // Missing data counts as not eligible, and missing failures become an empty list.
    if (!data?.eligible) return refuse(data?.failures);
    void logEvent(Events.RELINK_ELIGIBLE, { isEligible: true });

    // Refetched at the press, as the step may have moved on since the page loaded. Without a
    // pending biller account there is nothing to ask, and the undefined status leads to the
    // search.
    const status = billerAccountPublicId ? await landlord.refetch() : undefined;
    // Without knowing the status, a new search could start a second relink.
    if (status?.error) {
      openErrorModal();
      return false;
    }
    // Both a step and the RELINK flow are needed; a pending connection in another flow also starts
    // with the search.
    const isUnderWay = status?.data?.step && status.data.flow === P2PConnectionStatusFlow.RELINK;
    leave(() =>
      router.push(
        isUnderWay ? Screens.RELINK_PROPERTY_CONFIRMATION : Screens.RELINK_PROPERTY_SEARCH,
      ),
    );
    return true;
  };

  return {
    isLoading: pending.isLoading || landlord.isLoading || eligibility.isLoading,
    changeProperty: () => void run(changeProperty),
    refusalSheet: { ref: modalRef, failures },
  };
}
