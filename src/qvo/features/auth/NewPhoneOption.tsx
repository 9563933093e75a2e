/*
 * Offers a help menu entry for users with a new phone number, which logs the press and leads to
 * the same account recovery route as the link on the phone entry page.
 */
import { Analytics } from '@varno/analytics/Analytics';
import { useTranslation } from 'react-i18next';

import { ArrowPathIcon } from '@qvo/assets/icons';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

export function NewPhoneOption({ closeModal }: { closeModal: () => void }) {
  const { t } = useTranslation('helpMenuModal');
  return (
    <ModalMenuOptionItem
      label={t('newPhone')}
      icon={ArrowPathIcon}
      testID="new-phone"
      analyticsEventToFireOnPress={Analytics.Events.HELP_MENU_NEW_PHONE_NUMBER_CLICKED}
      onPress={() => {
        // The route change is requested first, so closing the menu is the last step.
        router.navigate(Screens.AUTH_ACCOUNT_RECOVERY);
        closeModal();
      }}
    />
  );
}
