/*
 * Turns a submitted address into a connected bill and takes the user onward. The biller comes from
 * the stored sign-up or from the prefill, and submit sends it with the address through connect.
 * When the request fails, the account is consulted, since the bill may exist all the same. A
 * connected bill is tracked, and then the onboarding step is completed or the bills tab opened; a
 * mismatch or an error ends in the error modal, with the user still on the page.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useOnboardingFunnelEvents } from '@qvo/analytics/funnel/useOnboardingFunnelEvents';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useBillerConnect } from '@qvo/features/property/useBillerConnect';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { parseId } from '@qvo/navigation/useTextParams';
import { useGetBillerDisplayInfo } from '@qvo/providers/api/codegen/billers/billers';
import { ConnectedBillerMatchStatus } from '@qvo/providers/api/codegen/schemas/connectedBillerMatchStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { wasDoneAnyway } from '@qvo/providers/api/confirmChange';
import { OrvaError } from '@qvo/providers/api/errors';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useEmbedGetPrefill } from '@qvo/providers/embed/useEmbedGetPrefill';
import { getLogger } from '@qvo/utils/logger';

import type { BillsAddress } from './addressForm';

const { CcAcctCreationAddressClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;

const ALREADY_CONNECTED = 'Y60004';

const logger = getLogger('BillsAddressPage');

/** Connects the chosen biller at the user's address, then moves on. */
export function useConnectBill() {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { completeStep, currentStep } = useOnboardingNavigation();
  const { isBusy, run } = useBusyUntilAway();
  const bills = useBillsOnboarding();
  const prefill = useEmbedGetPrefill();
  // Does not fetch by itself: the account is read when connect or wasConnected asks for it.
  const { refetch: refetchAccount } = useMultiBillAccount({ enabled: false });
  const { trackOrvaVozezareBillConnected, trackDirectIntegrationBillConnected } =
    useOnboardingFunnelEvents();
  const { initiateBillerConnection } = useBillerConnect({
    flow: 'onboarding',
    biller_type: 'directIntegration',
    operation: 'create',
  });

  const { biller, property } = prefill.data ?? {};
  // In the embed flow the prefilled biller wins even over a stored id. Elsewhere the stored id
  // wins, and the prefill steps in when there is none.
  const billerId =
    bills.isInBillsEmbedOnboarding || !bills.billerId ? biller?.billerId : parseId(bills.billerId);
  const billerPublicId = billerId ? String(billerId) : '';
  const info = useGetBillerDisplayInfo({ billerId }, { query: { enabled: Boolean(billerId) } });

  /** By an attempt whose response was lost. The unfinished bill of another biller does not count. */
  const wasConnected = async () => {
    // With throwOnError a failed read rejects. Otherwise cached data from before the attempt could
    // pass for an answer, and a connected bill would look missing.
    const { data: account } = await refetchAccount({ throwOnError: true });
    return account?.productConnections?.some(
      ({ productType, status, billerConnection }) =>
        productType === ProductConnectionProductType.MULTI_BILL &&
        status === ProductConnectionStatus.PENDING &&
        billerConnection?.billerName === info.data?.billerName,
    );
  };

  const connect = async ({ address, unit, ...place }: BillsAddress) => {
    try {
      const { matchStatus } = await initiateBillerConnection({
        billerId,
        billerPublicId,
        addressLine1: address,
        addressLine2: unit,
        ...place,
        propertyName: property?.name,
        categoryType: info.data?.categoryType,
      });
      // Brings the account up to date before the user moves on. Without throwOnError, a failed
      // read here does not turn a successful connection into an error.
      await refetchAccount();
      // The request can succeed without a match at this address. The result is then false, and
      // submit opens the error modal without logging an error.
      return matchStatus === ConnectedBillerMatchStatus.MATCHED;
    } catch (error) {
      const isRepeat = error instanceof OrvaError && error.code === ALREADY_CONNECTED;
      // The already-connected code leads straight to the account check, while other errors go
      // through wasDoneAnyway with the same check. If the bill is not found, the first error is
      // thrown on to submit.
      if (isRepeat ? await wasConnected() : await wasDoneAnyway(error, wasConnected)) return true;
      throw error;
    }
  };

  const trackConnected = () => {
    const name = info.data?.billerName ?? property?.name ?? '';
    const tracked = bills.isInBillsOaOnboarding
      ? trackOrvaVozezareBillConnected({ propertyName: name })
      : trackDirectIntegrationBillConnected({ name, integrationType: 'DIRECT_INTEGRATION' });
    // Tracking is not awaited, so it cannot hold up the navigation, and its rejection has to be
    // caught here because submit's catch would not see it.
    tracked.catch((error) => logger.warn('The connected bill was not tracked', undefined, error));
  };

  const submit = (values: BillsAddress) =>
    run(async () => {
      if (bills.isInBillsOnboarding) {
        void logEvent(CcAcctCreationAddressClickedAnalyticsEvent({ object_name: 'continue' }));
      }
      try {
        // Without a known biller no request is sent, and the user gets the error modal.
        if (billerPublicId && (await connect(values))) {
          trackConnected();
          // A customer who adds another bill has no steps left to complete.
          if (currentStep)
            await completeStep(OnboardingStepStep.SELECT_PROPERTY, { replace: true });
          else router.dismissTo(Screens.BILLS);
          return true;
        }
      } catch (error) {
        // An error from completeStep lands here as well, after the bill has been connected. A
        // second submit can then still get through, by way of the repeat check in connect.
        logger.error('Failed to connect the biller', undefined, error);
      }
      openErrorModal();
      return false;
    });

  // isSubmitting also covers the loading of the biller's display info, because connect sends its
  // category and wasConnected compares its name.
  return {
    submit,
    isSubmitting: isBusy || info.isLoading,
    isLoading: bills.isLoading || prefill.isLoading,
    isOa: bills.isInBillsOaOnboarding,
    prefilledProperty: property,
  };
}
