/*
 * Chooses the page for the current account state. The account hook gathers the state,
 * `decideEmbedView` reduces it to one view, and the switch renders that view. The bill is kept
 * apart because it only fills in dates and has no part in the decision. Since the hook runs on
 * each render, a change in the account moves the user to another page without navigation.
 */
import { Slot } from 'expo-router';

import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { formatLocalDateFullMonth, getMonthNameFromDate } from '@qvo/utils/dates';

import { AutopaySuccessPage } from '../AutopaySuccessPage';
import { BlockingStateView } from '../kit/BlockingStateView';
import { LoadingView } from '../kit/LoadingView';
import { reportOfferDeclined, usePartnerAccountState } from '../usePartnerAccountState';
import { decideEmbedView } from './decideEmbedView';
import { EmbedOnboardingNavigationProvider } from './EmbedOnboardingNavigationProvider';

/** Shows a partner's signed-in user the onboarding steps, or the page that blocks them. */
export function EmbedDispatcher() {
  const mayApply = useFeatureFlag(LaunchDarklyFeatureFlag.EnableEmbedQuickOnboarding);
  const { bill, ...state } = usePartnerAccountState({ mayApply });
  const view = decideEmbedView(state);
  // There may be no bill yet, so both date helpers can receive undefined.
  const bpMonth = getMonthNameFromDate(bill?.billDueDate);
  const bpDate = formatLocalDateFullMonth(bill?.bpStartDate);

  // Each kind of view has its own case and there is no default, so a new kind shows nothing until
  // a case is added.
  switch (view.kind) {
    case 'denied':
      return (
        <BlockingStateView
          contentNamespace="partnerOfferDenied"
          onButtonPress={reportOfferDeclined}
        />
      );
    case 'loading':
      return <LoadingView contentNamespace="partnerLoading" />;
    case 'blocked':
      return <BlockingStateView contentNamespace={view.namespace} replace={{ bpDate, bpMonth }} />;
    case 'autopay':
      return <AutopaySuccessPage bpMonth={bpMonth} />;
    case 'onboarding':
      // `Slot` renders the matched child route, so the onboarding screens and their navigation
      // provider are mounted only in this case.
      return (
        <EmbedOnboardingNavigationProvider>
          <Slot />
        </EmbedOnboardingNavigationProvider>
      );
  }
}
