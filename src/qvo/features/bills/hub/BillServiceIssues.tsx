/*
 * Puts one banner on the bills page for each matched service issue and adds a single modal after
 * them. Both are fed from one `matchedTemplates` list, which also decides whether the viewed event
 * is logged and whether the component renders at all. The event is sent from an effect, so it
 * follows a render in which the flag derived from that list is true.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { ServiceIssueLight } from '@qvo/features/serviceIssues/ServiceIssueLight';
import { ServiceIssueModal } from '@qvo/features/serviceIssues/ServiceIssueModal';
import { useMultiServiceIssueTemplates } from '@qvo/features/serviceIssues/useMultiServiceIssueTemplates';
import { useServiceIssueModal } from '@qvo/features/serviceIssues/useServiceIssueModal';
import { Screens } from '@qvo/navigation/types';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

const { CcScreenHomePaymentFailedViewedAnalyticsEvent } = AnalyticsV2.ControlCenterBillsInAppEvents;

const { stacks } = getTheme().spacing;

/** A banner for each bill with an issue, and the modal of the first issue that has one. */
export function BillServiceIssues() {
  const { logEvent } = useAnalytics();
  const { matchedTemplates: issues } = useMultiServiceIssueTemplates();
  const { activeIssue, ...modal } = useServiceIssueModal(issues);

  const hasShownIssue = useIsReadyOnce(issues.length > 0);
  // An effect event reads the `issues` of the latest render without being a dependency, so a later
  // change of the list alone does not log again.
  const logViewed = useEffectEvent(() => {
    // Issues without a code drop out: codes A, none and B become `A,B`. When no issue has one, the
    // joined text is falsy and `service_issue_codes` is left out of the event.
    const codes = issues.flatMap(({ serviceIssueCode }) => serviceIssueCode || []).join(',');
    void logEvent(
      CcScreenHomePaymentFailedViewedAnalyticsEvent({
        path: Screens.BILLS,
        ...(codes && { service_issue_codes: codes }),
      }),
    );
  });
  useEffect(() => {
    if (hasShownIssue) logViewed();
  }, [hasShownIssue]);

  // Stays below the hooks, which must run in the same order on every render.
  if (issues.length === 0) return null;
  return (
    <Stack space={stacks.spacing_75}>
      {issues.map((issue) => (
        <ServiceIssueLight
          key={issue.id}
          translationKeys={issue.translationKeys}
          translationNamespace={issue.translationNamespace}
          translationOptions={issue.translationOptions}
          severity={issue.severity}
          leftCTA={issue.leftCtaAction && { onPress: issue.leftCtaAction }}
          rightCTA={issue.rightCtaAction && { onPress: issue.rightCtaAction }}
        />
      ))}
      <ServiceIssueModal
        visible={modal.showModal}
        translationKeys={activeIssue?.translationKeys}
        translationNamespace={activeIssue?.translationNamespace}
        translationOptions={activeIssue?.translationOptions}
        hasSecondaryAction={modal.hasSecondaryAction}
        onClose={modal.handleCloseModal}
        onPrimaryAction={modal.handlePrimaryAction}
        onSecondaryAction={modal.handleSecondaryAction}
      />
    </Stack>
  );
}
