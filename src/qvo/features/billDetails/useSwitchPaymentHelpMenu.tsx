/*
 * Ties a help menu to a confirmation sheet. The page has to render the returned helpMenu, because
 * that element holds both the menu and the sheet that openModal opens.
 */
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';

import { DDAtoVCSwitchModal } from './DDAtoVCSwitchModal';
import { SWITCH_ORVA_PAYMENT, SwitchOrvaPaymentOption } from './SwitchOrvaPaymentOption';

/**
 * Kept outside the hook so that the array stays the same one on each render.
 */
const MENU_OPTIONS = [HelpCenterOption, SwitchOrvaPaymentOption];

/** The help menu of the rent bank account pages, with the sheet that switches to the card. */
export function useSwitchPaymentHelpMenu() {
  const { modalRef, openModal } = useModalRef();
  const { openHelpMenu, helpMenu } = useHelpMenu(MENU_OPTIONS, {
    onOptionClose: (option) => {
      if (option === SWITCH_ORVA_PAYMENT) openModal();
    },
  });

  return {
    openHelpMenu,
    helpMenu: (
      <>
        {helpMenu}
        <DDAtoVCSwitchModal ref={modalRef} testID="switch-confirmation-modal" />
      </>
    ),
  };
}
