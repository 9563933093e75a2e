/*
 * Shows a help menu entry that restarts onboarding. On the screen that waits for the property to
 * confirm, the entry opens a confirmation sheet first, and the landlord invite is cancelled before
 * the restart. Elsewhere a press restarts directly. Two close functions are in play: the
 * closeModal prop belongs to the menu, while closeSheet belongs to the confirmation sheet.
 */
import { Analytics } from '@varno/analytics';
import { usePathname } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { ArrowPathIcon } from '@qvo/assets/icons';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import type { MenuOptionProps } from '@qvo/features/help/MenuModal';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useCancelLandlordInviteLink } from '@qvo/providers/api/codegen/billers/billers';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { CancelInviteRestartModal } from './restart/CancelInviteRestartModal';
import { useRestartAndSignOut } from './restart/useRestartAndSignOut';

/** Discards the application and signs out, so the next sign-in starts a new one. */
export function RestartOnboardingOption({ closeModal }: MenuOptionProps) {
  const { t } = useTranslation('helpMenuModal');
  const { categoryType } = useProduct();
  const { ONBOARDING_WAITING_FOR_PROPERTY_TO_CONFIRM } = useOnboardingScreens();
  // The current route is the only sign of an open invite used here. It decides the label, the
  // press handler and whether the sheet is rendered.
  const isLandlordInvited = usePathname() === ONBOARDING_WAITING_FOR_PROPERTY_TO_CONFIRM;
  const restartAndSignOut = useRestartAndSignOut();
  const { mutateAsync: cancelInvite } = useCancelLandlordInviteLink();
  const { modalRef, openModal, closeModal: closeSheet } = useModalRef();

  // Closes the menu before the restart begins, so it does not linger during the sign-out. The
  // category type is passed on to the restart.
  const restart = async () => {
    closeModal();
    await restartAndSignOut(categoryType);
  };
  // The order matters: a failed cancel returns before the restart, so the application is not
  // discarded while the invite still stands.
  const cancelInviteAndRestart = async () => {
    try {
      await cancelInvite();
    } catch {
      // The sheet stays open for a retry.
      return;
    }
    await restart();
  };

  return (
    <>
      <ModalMenuOptionItem
        label={t('restartOnboarding', {
          context: isLandlordInvited ? 'cancelInviteAndRestart' : undefined,
        })}
        icon={ArrowPathIcon}
        testID="restart-onboarding"
        analyticsEventToFireOnPress={Analytics.Events.HELP_MENU_RESTART_ACCOUNT_SETUP_CLICKED}
        onPress={isLandlordInvited ? openModal : () => void restart()}
      />
      {isLandlordInvited && (
        // The menu renders in a portal, outside the flow's provider.
        <UserOnboardingFlowProvider value={UserOnboardingFlow.ONBOARDING}>
          <CancelInviteRestartModal
            ref={modalRef}
            testID="cancel-invite-and-restart-modal"
            onCtaPress={() => void cancelInviteAndRestart()}
            onCancel={closeSheet}
          />
        </UserOnboardingFlowProvider>
      )}
    </>
  );
}
