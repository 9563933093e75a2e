/*
 * Loads what the plan screen needs and picks one of four outcomes: a spinner, the view for users
 * without a credit line, the choice between two plans, or an error sheet. The outcome is derived
 * on each render from the account, the PIF state and the plan options. The views below report a
 * failed save through `onError`, which opens a second sheet on this screen.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { GenericErrorModal } from '@qvo/design-system/sheets/GenericErrorModal';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { PaymentPlanOptionsDataCurrentPlan } from '@qvo/providers/api/codegen/schemas/paymentPlanOptionsDataCurrentPlan';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { PifErrorModal } from './PifErrorModal';
import { ChooseYourPlanView } from './selection/ChooseYourPlanView';
import { AllAtOnceView } from './upgrade/AllAtOnceView';
import { usePaymentPlan } from './usePaymentPlan';
import { usePifReapplyStore } from './usePifReapplyStore';

const { PaymentPlanSelectionViewedAnalyticsEvent } = AnalyticsV2.PaymentPlanEvents;

/** Where the user chooses between splitting the rent and paying it in full. */
function PaymentPlanSelection() {
  const { logEvent } = useAnalytics();
  const { entry_point = 'settings' } = useTextParams();
  const isFocused = useIsFocused();
  const account = useAccount();
  const pifUser = useIsPifUser();
  const { currentPlan, splitRentOption, payInFullOption, ...plan } = usePaymentPlan();
  const isPifCancelling = usePifReapplyStore((state) => state.isPifCancelling);
  // This sheet is for options that could not be loaded, and closing it leaves the screen. The one
  // below it is for failed saves, and its button only closes it, so the user can try again.
  const { modalRef: loadErrorRef, openModal: openLoadError } = useModalRef();
  const { modalRef: errorRef, openModal: openError, closeModal: closeError } = useModalRef();

  // An effect event sees the latest `logEvent` without being a dependency. The view is therefore
  // logged on mount and when `entry_point` changes, not each time `logEvent` is a new function.
  const logView = useEffectEvent(() => {
    void logEvent(PaymentPlanSelectionViewedAnalyticsEvent({ entry_point }));
  });
  useEffect(() => logView(), [entry_point]);

  const hasNoCreditLine = currentPlan === PaymentPlanOptionsDataCurrentPlan.NO_CREDIT_LINE_PIF;
  // Without a credit line there is no split option to wait for, so the other two values are
  // enough. Any other user needs both options.
  const isComplete = Boolean(
    currentPlan && payInFullOption && (hasNoCreditLine || splitRentOption),
  );
  // Complete data wins over loading, so a later reload does not replace the page with the spinner.
  const isLoading = !isComplete && (account.isLoading || !pifUser.isReady || plan.isLoading);
  // Failure means that nothing is loading and something is still missing. While a cancellation
  // runs, missing options do not count as a failure.
  const hasFailed = !isComplete && !isLoading && !isPifCancelling;
  useEffect(() => {
    // Waits for focus, so a failure behind another screen opens the sheet only once the user is
    // back here.
    if (hasFailed && isFocused) openLoadError();
  }, [hasFailed, isFocused, openLoadError]);

  return (
    <>
      {isLoading && <FullScreenLoadingSpinner testID="payment-plan-selection-loading" />}
      {isComplete && (
        <Page backgroundColor="lighter" testID="payment-plan-selection">
          <Page.Content>
            {hasNoCreditLine ? (
              <AllAtOnceView option={payInFullOption} onError={openError} />
            ) : (
              <ChooseYourPlanView onError={openError} />
            )}
          </Page.Content>
        </Page>
      )}
      <GenericErrorModal ref={loadErrorRef} onClose={() => isFocused && goBackOr(Screens.HOME)} />
      <PifErrorModal ref={errorRef} onDone={closeError} />
    </>
  );
}

export const PaymentPlanSelectionScreen = () => <PaymentPlanSelection />;
