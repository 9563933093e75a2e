import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { ArrowPathIcon } from '@qvo/assets/icons';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import type { MenuOptionProps } from '@qvo/features/help/MenuModal';

export const REAPPLY_OPTION = 'reapply';

/** A sheet renders outside the step provider, so the stack does the restart when this closes it. */
export function ReapplyOption({ closeModal }: MenuOptionProps) {
  const { t } = useTranslation('helpMenuModal');
  return (
    <ModalMenuOptionItem
      label={t('reapply')}
      icon={ArrowPathIcon}
      testID="reapply"
      analyticsEventToFireOnPress={Analytics.Events.HELP_MENU_REAPPLY_CLICKED}
      onPress={() => closeModal(REAPPLY_OPTION)}
    />
  );
}
