import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { MenuModal, type MenuOption } from '@qvo/features/help/MenuModal';
import { renderHelpHeader } from '@qvo/navigation/headers/renderHelpHeader';

/** A help menu of its own rows, to be drawn beside the stack, and the header button that opens it. */
export function useHelpMenu(options: readonly (MenuOption | false)[]) {
  const { modalRef, openModal, closeModal } = useModalRef();
  const present = options.filter((option) => option !== false);
  return {
    headerRight: renderHelpHeader({ onPress: openModal }),
    helpMenu: <MenuModal ref={modalRef} options={present} closeModal={closeModal} />,
  };
}
