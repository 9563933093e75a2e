import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { Screens } from '@qvo/navigation/types';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import type { MultiBillServiceIssue } from './useMultiServiceIssueTemplates';

const { CcScreenModalBpFailViewedAnalyticsEvent, CcScreenSecondPaymentViewedAnalyticsEvent } =
  AnalyticsV2.ControlCenterBillsInAppEvents;

/** Shows the modal of the first issue that has one, and again only after all such issues were gone. */
export function useServiceIssueModal(issues: readonly MultiBillServiceIssue[]) {
  const { logEvent } = useAnalytics();
  const activeIssue = issues.find((issue) => issue.modalCtaAction);
  const hasIssue = Boolean(activeIssue);

  const [isClosed, setIsClosed] = useState(false);
  if (isClosed && !hasIssue) setIsClosed(false);
  // The modal covers the whole app, so it waits while the user is on another screen.
  const showModal = useIsFocused() && hasIssue && !isClosed;

  const logView = useEffectEvent(() => {
    const title = activeIssue?.translationKeys.modalTitle;
    if (title?.includes('bpFailed')) void logEvent(CcScreenModalBpFailViewedAnalyticsEvent());
    else if (title?.includes('overlap')) {
      void logEvent(CcScreenSecondPaymentViewedAnalyticsEvent({ path: Screens.BILLS }));
    }
  });
  useEffect(() => {
    if (showModal) logView();
  }, [showModal]);

  const closeAfter = (action?: () => void) => () => {
    action?.();
    setIsClosed(true);
  };
  return {
    activeIssue,
    showModal,
    hasSecondaryAction: Boolean(activeIssue?.modalCtaSecondaryAction),
    handleCloseModal: closeAfter(),
    handlePrimaryAction: closeAfter(activeIssue?.modalCtaAction),
    handleSecondaryAction: closeAfter(activeIssue?.modalCtaSecondaryAction),
  };
}
