/*
 * Turns a home link parameter into an opening of the announcement sheet. Plan options are queried
 * only while the parameter is set and the user is allowed, and the caller attaches the returned
 * ref to the sheet.
 */
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useGetPaymentPlanOptions } from '@qvo/providers/api/codegen/account/account';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

import { useHomeParam } from '../state/useHomeParam';
import { useWhenFocused } from '../state/useWhenFocused';

/** Opens the pay-in-full announcement from the "payment-plan" link, for users who can switch. */
export function usePifLaunchModal(isHomeReady: boolean) {
  const request = useHomeParam('openPifLaunchModal');
  const { modalRef, openModal } = useModalRef();
  const { billerAccountPublicId } = useAccount();
  const isAllowed =
    useFeatureFlag(AmplitudeFeatureFlag.PayInFullGA) && Boolean(billerAccountPublicId);
  const { data, isLoading } = useGetPaymentPlanOptions(
    { billerAccountPublicId },
    { query: { enabled: request.isSet && isAllowed } },
  );

  useWhenFocused(request.isSet && isHomeReady && !isLoading, () => {
    // Cleared before eligibility is checked, so a request from someone who cannot switch is used
    // up as well.
    request.clear();
    if (isAllowed && data?.isPifEligible) openModal();
  });
  return { pifLaunchAnnouncementModalRef: modalRef };
}
