/*
 * Drives the button of an education screen: it accepts pending wallet agreements or moves on when
 * there are none. Route params decide whether agreements are requested and where to go next.
 * proceed runs either path under one busy guard; consent ends at redirectOnSuccessRoute, the plain
 * path at continueToScreen or the previous screen. The function given to the guard returns true
 * after a navigation and false when the user stays.
 */
import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { WALLET_AGREEMENTS } from '@qvo/features/agreements/agreementTypeLists';
import { useAcceptDocuments } from '@qvo/features/agreements/useAcceptDocuments';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { readInAppRoute } from '@qvo/navigation/readInAppRoute';
import { goBackOr, router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { PreviewAgreementsGroup } from '@qvo/providers/api/codegen/schemas/previewAgreementsGroup';
import { getGetWalletEligibilityQueryKey } from '@qvo/providers/api/codegen/wallet/wallet';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { areTermsLoading, getUnread } from '@qvo/providers/api/reads';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useFundsEduStore } from '@qvo/stores/useFundsEduStore';

import { getPaymentMethodsRoute } from '../getPaymentMethodsRoute';
import { toErrorProperties } from '../transfer/errorCode';

/** What both education screens do: collect the wallet agreements if asked to, then continue. */
export function useFundsEducation({
  waitsForEligibility,
  onError,
}: {
  waitsForEligibility: boolean;
  onError: () => void;
}) {
  const { logEvent } = useAnalytics();
  const { continueToScreen, agreementsRequired, redirectOnSuccessRoute, fromSettings } =
    useTextParams();
  const { categoryType } = useProduct();
  const markAsSeen = useFundsEduStore((state) => state.markAsSeen);
  const { accept, isAccepting } = useAcceptDocuments();
  const invalidate = useInvalidateQueryPrefixes();
  const { isBusy, run } = useBusyUntilAway();
  const navigateWhenFocused = useNavigateWhenFocused();

  // Route params are text, so anything but the exact string 'true', including a missing param,
  // means no consent.
  const isConsentRequired = agreementsRequired === 'true';
  const { pendingAgreements, reads } = useGetAgreementsContent({
    params: { filter: WALLET_AGREEMENTS },
    isPreview: true,
    previewType: PreviewAgreementsGroup.WALLET,
    enabled: isConsentRequired,
    retryOnMount: true,
  });
  const agreements = isConsentRequired ? pendingAgreements : [];

  // Strips the query and fragment: '/wallet?x=1#y' becomes '/wallet'. The s flag lets the match
  // run across line breaks. A missing or rejected route leads to the payment methods instead.
  const continueTo = (route: string | undefined) => {
    markAsSeen();
    // The param can come from an outside link, which must not fill in the next screen either.
    const pathname = readInAppRoute(route)?.replace(/[?#].*/s, '');
    if (!pathname) return router.dismissTo(getPaymentMethodsRoute(fromSettings));
    // fromSettings is passed on only as the exact text 'true'; any other value is dropped.
    router.replace({ pathname, params: fromSettings === 'true' ? { fromSettings } : {} });
  };

  const consent = async () => {
    try {
      // A false result means the agreements were not accepted, so the user stays here without an
      // error modal.
      if (!(await accept(agreements, { terms: reads, categoryType }))) return false;
    } catch (error) {
      void logEvent(Analytics.Events.ORVA_FUNDS_HELP_ERROR, toErrorProperties(error));
      onError();
      return false;
    }
    // The refresh starts in both cases; the flag only decides whether to wait for it, for a screen
    // whose next step needs the new eligibility.
    const refreshed = invalidate([getGetWalletEligibilityQueryKey()]);
    if (waitsForEligibility) await refreshed;
    navigateWhenFocused(() => continueTo(redirectOnSuccessRoute));
    return true;
  };

  // A continueToScreen param takes precedence and skips consent, even when agreements are pending.
  const needsConsent = agreements.length > 0 && !continueToScreen;
  const consentReads = isConsentRequired && !continueToScreen ? reads : [];
  const isConsentUnread = getUnread(...consentReads).length > 0;
  const proceed = () =>
    run(async () => {
      // Unread terms take the consent path too. The list is then possibly empty just because it
      // has not loaded, and moving on would pass over agreements still to be shown.
      if (needsConsent || isConsentUnread) return consent();
      if (continueToScreen) continueTo(continueToScreen);
      else goBackOr(Screens.HOME);
      return true;
    });

  // isBusy counts only when consent is needed, so plain navigation shows no spinner.
  return {
    agreements,
    needsConsent,
    proceed,
    isAccepting: isAccepting || (needsConsent && isBusy) || areTermsLoading(consentReads),
  };
}
