/*
 * Fetches the current service issue and passes it on only if its side effects ask for a card on
 * the membership page. It also reports that the card was viewed, and connects the template's fee
 * details action to a modal that the page renders.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useRef } from 'react';

import {
  LDServiceIssueTilePaleYellowUpdateExperiment,
  useExperimentation,
} from '@qvo/experimentation';
import { ServiceIssueTemplateSideEffect } from '@qvo/features/serviceIssues/ServiceIssueTemplateSideEffect';
import { useServiceIssueTemplate } from '@qvo/features/serviceIssues/useServiceIssueTemplate';

import type { MmfDetailsModalHandle } from '../MmfDetailsModal';

/** The service issue that the membership page shows, if it is about membership fees. */
export function useMembershipServiceIssue(isPageLoading: boolean) {
  const mmfDetailsRef = useRef<MmfDetailsModalHandle>(null);
  const variant = useExperimentation().getExperimentAssignedVariant(
    LDServiceIssueTilePaleYellowUpdateExperiment,
  );
  const template = useServiceIssueTemplate({
    isPaleYellowEnabled:
      variant === LDServiceIssueTilePaleYellowUpdateExperiment.variantValues.Treatment,
    // The ref is read at the time of the press, not when the template is built, because the modal
    // attaches itself after the first render. Before that the call does nothing.
    openMmfDetailsModal: (fees) => mmfDetailsRef.current?.present(fees),
  });
  const { sideEffects, fireViewAnalytics } = template;
  // A template without side effects counts as not shown.
  const isShown = Boolean(
    sideEffects?.includes(
      ServiceIssueTemplateSideEffect.SHOW_SERVICE_ISSUE_CARD_IN_MEMBERSHIP_STATE,
    ),
  );

  // The callback must be memoized, or the effect would run again on every render and repeat the
  // view event. With these dependencies it runs on focus, and again if the page finishes loading
  // or the issue appears while the page is focused.
  useFocusEffect(
    useCallback(() => {
      if (isShown && !isPageLoading) fireViewAnalytics();
    }, [isShown, isPageLoading, fireViewAnalytics]),
  );

  return { serviceIssue: isShown ? template : undefined, mmfDetailsRef };
}
