import { useMemo, type ReactNode } from 'react';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { renderHelpHeader } from '@qvo/navigation/headers/renderHelpHeader';

import { HelpCenterOption } from './HelpCenterOption';
import { LogoutOption } from './LogoutOption';
import { MenuModal, type MenuOptions } from './MenuModal';

const DEFAULT_OPTIONS = [HelpCenterOption, LogoutOption];

interface HelpMenuSettings {
  /** Shown between the title and the first row. */
  children?: ReactNode;
  /** Called when a row closes the menu, with the name the row passes, if any. */
  onOptionClose?: (option?: string) => void;
  /** See `renderHelpHeader`. */
  hideEmbedSettings?: boolean;
}

/**
 * A help menu and the header button that opens it. Render `helpMenu` beside the stack or page.
 * Define rows at module level: a new component identity remounts the row and drops its sheets.
 */
export function useHelpMenu(
  options: MenuOptions = DEFAULT_OPTIONS,
  { children, onOptionClose, hideEmbedSettings }: HelpMenuSettings = {},
) {
  const { modalRef, openModal, closeModal } = useModalRef();
  const headerRight = useMemo(
    () => renderHelpHeader({ onPress: openModal, hideEmbedSettings }),
    [openModal, hideEmbedSettings],
  );

  const closeMenu = (option?: string) => {
    onOptionClose?.(option);
    closeModal();
  };

  return {
    openHelpMenu: openModal,
    headerRight,
    helpMenu: (
      <MenuModal ref={modalRef} options={options} closeModal={closeMenu}>
        {children}
      </MenuModal>
    ),
  };
}
