/*
 * Shows the approved page and its P2P reminder on the reapply routes. Both take their handlers
 * from useCustomerApprovedHandlers and add just the destination. Unlike the onboarding reminder,
 * the one here completes no step before it moves on.
 */
import { useReapplyScreens } from '@qvo/navigation/onboarding/useReapplyScreens';
import { router } from '@qvo/navigation/router';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

import { ApprovedPage } from './ApprovedPage';
import { useCustomerApprovedHandlers } from './useCustomerApprovedHandlers';

export function ReapplyApprovedScreen() {
  const screens = useReapplyScreens();
  const { billerType, isOrvaVozezare } = useAccount();
  const isP2P = billerType === BillerConnectionBillerType.P2P;
  // P2P renters go to the property confirmation first and others go directly to the schedule.
  const handlers = useCustomerApprovedHandlers('ReapplyApprovedScreen', isP2P, () =>
    isP2P
      ? router.replace(screens.PROPERTY_CONFIRMATION)
      : router.push(screens.CUSTOMIZE_YOUR_SCHEDULE),
  );
  return <ApprovedPage {...handlers} isP2P={isP2P} isOA={isOrvaVozezare} />;
}

export function OnboardingApprovedReminderScreen() {
  const screens = useReapplyScreens();
  // Errors appear in the log as ReapplyApprovedReminderScreen, not under this component's name.
  const handlers = useCustomerApprovedHandlers('ReapplyApprovedReminderScreen', true, () =>
    router.replace(screens.CUSTOMIZE_YOUR_SCHEDULE),
  );
  return <ApprovedPage {...handlers} isP2P isOA={false} p2pReminder />;
}
