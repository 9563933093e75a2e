/*
 * Renders the menu row that logs the customer out.
 */
import { useTranslation } from 'react-i18next';

import { ArrowRightStartOnRectangleIcon } from '@qvo/assets/icons';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import { logout } from '@qvo/providers/authentication/utils';

import type { MenuOptionProps } from './MenuModal';

export function LogoutOption({ closeModal }: MenuOptionProps) {
  const { t } = useTranslation('helpMenuModal');
  return (
    <ModalMenuOptionItem
      label={t('logout')}
      icon={ArrowRightStartOnRectangleIcon}
      testID="logout"
      onPress={async () => {
        await logout();
        // Waits for the logout to finish. If `logout` rejects, this line isn't reached and the
        // menu stays open.
        closeModal();
      }}
    />
  );
}
