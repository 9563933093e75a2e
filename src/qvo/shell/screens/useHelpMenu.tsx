import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { LogoutOption } from '@qvo/features/help/LogoutOption';
import { MenuModal } from '@qvo/features/help/MenuModal';

const options = [HelpCenterOption, LogoutOption];

/** The help menu of the pages that lead nowhere else; render it beside the page. */
export function useHelpMenu() {
  const { modalRef, openModal, closeModal } = useModalRef();
  return {
    openHelpMenu: openModal,
    helpMenu: <MenuModal ref={modalRef} options={options} closeModal={closeModal} />,
  };
}
