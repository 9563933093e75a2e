/*
 * Shows the P2P reminder for a relinked renter and leads from there to confirming the schedule,
 * without completing an onboarding step.
 */
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

import { ApprovedPage } from './ApprovedPage';
import { useCustomerApprovedHandlers } from './useCustomerApprovedHandlers';

export function RelinkApprovedReminderScreen() {
  const handlers = useCustomerApprovedHandlers('RelinkApprovedReminderScreen', true, () =>
    router.replace(Screens.RELINK_CONFIRM_SCHEDULE),
  );
  return <ApprovedPage {...handlers} isP2P isOA={false} p2pReminder />;
}
