/*
 * Adds the menu entry that leaves step-up. A press closes the sheet first and then returns to
 * home. Unlike canceling a reapply, it sends no request and resets no stored state.
 */
import { useTranslation } from 'react-i18next';

import { CloseIcon } from '@qvo/assets/icons';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import type { MenuOptionProps } from '@qvo/features/help/MenuModal';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

export function ExitStepUpOption({ closeModal }: MenuOptionProps) {
  const { t } = useTranslation('helpMenuModal');
  return (
    <ModalMenuOptionItem
      label={t('exitStepUp')}
      icon={CloseIcon}
      testID="cancel-step-up"
      onPress={() => {
        closeModal();
        router.dismissTo(Screens.HOME);
      }}
    />
  );
}
