/*
 * Adds a help menu item that abandons the relink. A press rereads the landlord's status, withdraws
 * an invitation still waiting for the property, clears what was pending, then closes the menu and
 * returns to the property settings. If the withdrawal fails, the run stops there with an error
 * modal.
 */
import { useTranslation } from 'react-i18next';

import { CloseIcon } from '@qvo/assets/icons';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import type { MenuOptionProps } from '@qvo/features/help/MenuModal';
import { usePendingLandlordStatus } from '@qvo/features/landlord/usePendingLandlordStatus';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useCancelLandlordInviteLink } from '@qvo/providers/api/codegen/billers/billers';
import { P2PConnectionStatusStep } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusStep';
import { getLogger } from '@qvo/utils/logger';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { useHandleCancelP2pRelinkConnection } from '../useHandleCancelP2pRelinkConnection';

const logger = getLogger('CancelRelinkOption');

/** Abandons a relink, with the landlord's invitation if one is out. */
export function CancelRelinkOption({ closeModal }: MenuOptionProps) {
  const { t } = useTranslation('helpMenuModal');
  const { openErrorModal } = useCommonModal();
  const { hasLandlord, refetchStatus } = usePendingLandlordStatus();
  const { mutateAsync: cancelInvite } = useCancelLandlordInviteLink();
  const { handleCancelP2pRelinkConnection } = useHandleCancelP2pRelinkConnection({
    errorModal: openErrorModal,
  });
  const [, , resetIsWaiting] = usePersistentState({
    key: PersistKey.P2P_WAITING_FOR_PROPERTY_TO_CONFIRM,
    defaultValue: 'false',
  });

  const cancel = useSingleFlight(async () => {
    // The step is fetched again because the landlord may have moved on since the last render.
    const step = (await refetchStatus())?.data?.step;
    if (step === P2PConnectionStatusStep.WAITING_FOR_PROPERTY) {
      try {
        await cancelInvite(undefined);
      } catch (error) {
        logger.warn('Error canceling landlord invite link', undefined, error);
        openErrorModal();
        // Leaving here keeps the connection, the waiting flag and the open menu as they were, so
        // the renter can try again.
        return;
      }
    }
    // Only null skips the cleanup. If the refetch brings no data, the step is undefined and the
    // cleanup still runs. Neither part of it is awaited, so the navigation goes ahead meanwhile.
    if (step !== null) {
      if (hasLandlord) void handleCancelP2pRelinkConnection();
      resetIsWaiting().catch((error) => logger.warn('Error resetting the flag', undefined, error));
    }
    closeModal();
    router.dismissTo(Screens.SETTINGS_PROPERTY);
  });

  return (
    <ModalMenuOptionItem
      label={t('cancelRelink')}
      icon={CloseIcon}
      testID="cancel-relink"
      onPress={cancel}
    />
  );
}
