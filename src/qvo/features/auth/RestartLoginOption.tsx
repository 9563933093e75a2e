/*
 * Offers a help menu entry that signs the user out, so that login begins again from the start.
 */
import { useTranslation } from 'react-i18next';

import { ArrowPathIcon } from '@qvo/assets/icons';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import { logout } from '@qvo/providers/authentication/utils';

/** Lets a user who can't complete the email step-up start over. */
export function RestartLoginOption({ closeModal }: { closeModal: () => void }) {
  const { t } = useTranslation('helpMenuModal');
  return (
    <ModalMenuOptionItem
      label={t('restartLogin')}
      icon={ArrowPathIcon}
      testID="restart-login"
      onPress={async () => {
        // The menu closes after the logout has finished; if it rejects, closeModal isn't reached.
        await logout();
        closeModal();
      }}
    />
  );
}
