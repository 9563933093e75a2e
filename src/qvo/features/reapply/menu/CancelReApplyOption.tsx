/*
 * Cancels a reapply from the help menu. A press reads the landlord status afresh, withdraws the
 * invitation unless there is surely none, and refreshes the cache before it closes the sheet and
 * goes home. The order matters because home decides by the cached status. Failures on the way are
 * logged and do not keep the user here.
 */
import { useTranslation } from 'react-i18next';

import { CloseIcon } from '@qvo/assets/icons';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import type { MenuOptionProps } from '@qvo/features/help/MenuModal';
import { usePendingLandlordStatus } from '@qvo/features/landlord/usePendingLandlordStatus';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { afterCacheRenders } from '@qvo/providers/api/afterCacheRenders';
import { useCancelLandlordInviteLink } from '@qvo/providers/api/codegen/billers/billers';
import { getLogger } from '@qvo/utils/logger';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

const logger = getLogger('CancelReApplyOption');

/** Leaves a reapply for home, and takes back the landlord's invitation if there may be one. */
export function CancelReApplyOption({ closeModal }: MenuOptionProps) {
  const { t } = useTranslation('helpMenuModal');
  const { refetchStatus } = usePendingLandlordStatus();
  const { mutateAsync: cancelInvite } = useCancelLandlordInviteLink();
  const [, , resetIsWaiting] = usePersistentState({
    key: PersistKey.P2P_WAITING_FOR_PROPERTY_TO_CONFIRM,
    defaultValue: 'false',
  });

  // Single flight, so that a second press during the requests does not send another cancellation.
  const cancel = useSingleFlight(async () => {
    const status = await refetchStatus();
    // Only a successful read with a `step` of exactly null proves that nobody was invited. A
    // failed or missing read counts as a possible invitation, and the cancellation is sent.
    const isKnownUninvited = status?.isSuccess && status.data?.step === null;
    if (!isKnownUninvited) {
      // Not awaited: clearing the stored flag should neither delay nor stop the cancellation, so
      // it has its own error handler.
      resetIsWaiting().catch((error) => logger.warn('Error resetting the flag', undefined, error));
      try {
        await cancelInvite(undefined);
        // With the old status in the cache, home would redirect straight back here.
        await refetchStatus();
        await afterCacheRenders();
      } catch (error) {
        logger.warn('Error canceling landlord invite link', undefined, error);
      }
    }
    closeModal();
    router.dismissTo(Screens.HOME);
  });

  return (
    <ModalMenuOptionItem
      label={t('cancelReapply')}
      icon={CloseIcon}
      testID="cancel-reapply"
      onPress={cancel}
    />
  );
}
