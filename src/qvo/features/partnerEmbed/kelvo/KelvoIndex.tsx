/*
 * Reduces the partner account to a single view through `decideKelvoView`, then renders that view
 * or redirects by its kind. The one thing remembered here is whether the customer has gone past
 * the warning; the rest comes from `usePartnerAccountState`, so a change in the account can pick
 * another view on the next render.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';

import { Redirect } from '@qvo/navigation/Redirect';
import { formatLocalDateFullMonth, getMonthNameFromDate } from '@qvo/utils/dates';

import { AutopaySuccessPage } from '../AutopaySuccessPage';
import { isOutsideKelvoBpOnboardingWindow } from '../bpWindow';
import { BlockingStateView } from '../kit/BlockingStateView';
import { LoadingView } from '../kit/LoadingView';
import { reportOfferDeclined, usePartnerAccountState } from '../usePartnerAccountState';
import { useSharedPartnerEmbedAnalyticsContext } from './analyticsContext';
import { decideKelvoView } from './decideKelvoView';
import { KelvoScreen } from './KelvoScreen';
import { WarningOutsideBpPage } from './WarningOutsideBpPage';

const { QuickEmbedBlockingStateViewedAnalyticsEvent } = AnalyticsV2.PartnerEmbedEvents;

/** Sends the partner's customer to sign up, relink or pay, or says why they cannot. */
export function KelvoIndex() {
  const context = useSharedPartnerEmbedAnalyticsContext();
  const { bill, mustOnboard, isOutdated, hasBillFailed, ...state } = usePartnerAccountState({
    mayApply: true,
  });
  const [hasProceeded, setHasProceeded] = useState(false);

  // The overrides follow the spread and so replace the account's own `isLoading` and `hasFailed`:
  // outdated data counts as loading, a failed bill read as a failure. The warning needs all three
  // conditions, so one press on proceed removes it while this component stays mounted.
  const view = decideKelvoView({
    ...state,
    needsWarning: mustOnboard && !hasProceeded && isOutsideKelvoBpOnboardingWindow(new Date()),
    isLoading: state.isLoading || isOutdated,
    hasFailed: state.hasFailed || hasBillFailed,
  });
  const bpMonth = getMonthNameFromDate(bill?.billDueDate);
  // `more` lets a view add properties to the shared client and flow, as autopay does with
  // `bp_month`.
  const viewed = (type: string, more?: object) =>
    QuickEmbedBlockingStateViewedAnalyticsEvent({ ...context, type, ...more });

  switch (view.kind) {
    case 'warning':
      return <WarningOutsideBpPage onProceed={() => setHasProceeded(true)} />;
    case 'denied':
      return (
        <BlockingStateView
          contentNamespace="partnerOfferDenied"
          onButtonPress={reportOfferDeclined}
          fireOnMount={viewed('offer_declined')}
        />
      );
    case 'loading':
      return <LoadingView contentNamespace="partnerLoading" />;
    case 'blocked':
      // The key remounts the view when the blocking type changes, so the mount event is sent for
      // the new type too.
      return (
        <BlockingStateView
          key={view.type}
          contentNamespace={view.namespace}
          replace={{ bpDate: formatLocalDateFullMonth(bill?.bpStartDate), bpMonth }}
          fireOnMount={viewed(view.type)}
        />
      );
    case 'autopay':
      return (
        <AutopaySuccessPage
          bpMonth={bpMonth}
          fireOnMount={viewed('autopay_success', { bp_month: bpMonth })}
        />
      );
    case 'choosePlan':
      return <Redirect href={KelvoScreen.CHOOSE_PAYMENT_PLAN} />;
    case 'confirm':
      return <Redirect href={KelvoScreen.CONFIRM_SCHEDULE} />;
  }
}
