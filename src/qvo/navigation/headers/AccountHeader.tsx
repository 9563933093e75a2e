/*
 * Draws the header of the account settings with a back button, a title and a logout button. Back
 * uses the shared exit hook, with the settings screen as its fallback. Logging out goes through
 * `useSignOut`, which combines the account, the product and the loan status, and may record a mark
 * before it ends the session.
 */
import { Header } from 'expo-router/react-navigation';
import { useTranslation } from 'react-i18next';

import { BackIcon } from '@qvo/assets/icons';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Screens } from '@qvo/navigation/types';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useFullyPaidStatusForStepUp } from '@qvo/providers/api/hooks/useFullyPaidStatusForStepUp';
import { logout } from '@qvo/providers/authentication/utils';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';

import { HeaderTitle } from './HeaderTitle';
import { useExit } from './useExit';

const logger = getLogger('AccountHeader');

/** The whole header of the account settings screen. */
export function AccountHeader() {
  const { t } = useTranslation();
  // A second translator, bound to the `account` namespace; the back button's label comes from the
  // default one.
  const { t: tAccount } = useTranslation('account');
  const signOut = useSignOut();
  const leave = useExit({ dismissToScreen: Screens.SETTINGS });

  return (
    <Header
      title=""
      headerShadowVisible={false}
      headerStyle={{ backgroundColor: getTheme().colors.tokens['background.lighter'] }}
      headerTitleAlign="left"
      headerLeft={() => (
        <CircleIconButton
          icon={BackIcon}
          onPress={leave}
          testID="header-back-button"
          accessibilityLabel={t('goBackButtonLabel')}
          style={{ marginStart: 4 }}
        />
      )}
      headerTitle={() => <HeaderTitle>{tAccount('title')}</HeaderTitle>}
      headerRight={() => (
        <LinkButton size="sm" label={tAccount('logout')} onPress={signOut} testID="settings-chat" />
      )}
    />
  );
}

/**
 * Returns the press handler. It closes over the loan status of the latest render, so a press acts
 * on what was known then. While the status is not ready, nothing is marked, because whether the
 * loan is paid off is still unknown.
 */
function useSignOut() {
  const { billerAccountPublicId } = useAccount();
  const { categoryType } = useProduct();
  const loan = useFullyPaidStatusForStepUp({ billerAccountPublicId, categoryType });

  return () => {
    // Home shows the paid-off loan message only until then.
    if (loan.isReady && loan.isFullyPaid && !loan.userHasLoggedInPreviously) {
      logger.info('setting userHasLoggedInPreviously to true');
      // Stored as the string `'true'`, not a boolean.
      void loan.setUserHasLoggedInPreviously('true');
    } else {
      logger.info('not changing userHasLoggedInPreviously');
    }
    // Runs in both cases: the mark is a side step and must not decide whether the user gets signed
    // out.
    void logout();
  };
}
