/*
 * Puts the settle-first sheets, the final confirmation and the rate limit warning on the page and
 * connects them to one Cancellation object. It keeps no state: the refs and handlers come from
 * that object, so it must be the same one whose actions the page calls, or the sheets opened would
 * not be these.
 */
import { useTranslation } from 'react-i18next';

import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';

import { CancelMembershipModal } from './CancelMembershipModal';
import { SettleFirstSheets } from './SettleFirstSheets';
import type { Cancellation } from './useCancelMembership';

/** Every sheet that canceling the membership can open. */
export function CancelMembershipSheets({ cancellation }: { cancellation: Cancellation }) {
  const { t } = useTranslation('membership');
  // Only the refs used here are split off. SettleFirstSheets gets the whole object and picks out
  // its own.
  const { cancelMembershipModalRef, rateLimitErrorModalRef, ...decision } = cancellation;
  return (
    <>
      <SettleFirstSheets cancellation={cancellation} />
      <CancelMembershipModal
        ref={cancelMembershipModalRef}
        isForBills={decision.isForBills}
        startingMonthAndYear={decision.startingMonthAndYearString}
        isAutopayOff={decision.isAutopayOff}
        isCancelingAccount={decision.isCancelingAccount}
        onPressConfirmCancel={() => void decision.onPressConfirmCancel()}
        onPressTurnOffRentPayments={decision.onPressTurnOffRentPayments}
      />
      <UserFeedbackModal
        ref={rateLimitErrorModalRef}
        testID="rate-limit-error-modal"
        type="warning"
        title={t('rateLimitErrorModalTitle')}
        message={t('rateLimitErrorModalMessage')}
        ctaText={t('rateLimitErrorModalButtonText')}
        closeModal={decision.closeRateLimitErrorModal}
      />
    </>
  );
}
