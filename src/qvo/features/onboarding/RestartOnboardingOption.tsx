import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { ArrowPathIcon } from '@qvo/assets/icons';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import type { MenuOptionProps } from '@qvo/features/help/MenuModal';
import { useRestartOnboarding } from '@qvo/providers/api/codegen/account/account';
import { logout } from '@qvo/providers/authentication/utils';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('RestartOnboardingOption');

/** Throws the application away and signs out, so that the next sign-in begins a new one. */
export function RestartOnboardingOption({ closeModal }: MenuOptionProps) {
  const { t } = useTranslation('helpMenuModal');
  const { categoryType } = useProduct();
  const { mutateAsync: restartOnboarding } = useRestartOnboarding();

  const restart = async () => {
    closeModal();
    try {
      await restartOnboarding({ params: { categoryType } });
    } catch (error) {
      logger.warn('The sign-up could not be restarted', undefined, error);
      return;
    }
    await logout();
  };

  return (
    <ModalMenuOptionItem
      label={t('restartOnboarding')}
      icon={ArrowPathIcon}
      testID="restart-onboarding"
      analyticsEventToFireOnPress={Analytics.Events.HELP_MENU_RESTART_ACCOUNT_SETUP_CLICKED}
      onPress={() => void restart()}
    />
  );
}
